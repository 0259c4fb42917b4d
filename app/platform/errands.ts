let underWay = 0;

/**
 * For what opens a page of the system or of another application and waits for its answer, such as
 * the camera: the answer would find nobody if the application started anew meanwhile.
 */
export const errand =
  <Given extends unknown[], Answer>(send: (...given: Given) => Promise<Answer>) =>
  async (...given: Given): Promise<Answer> => {
    underWay++;
    try {
      return await send(...given);
    } finally {
      underWay--;
    }
  };

export const isOnErrand = () => underWay > 0;
