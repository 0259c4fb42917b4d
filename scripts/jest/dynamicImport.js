// Tests run as CommonJS, which has no `import()`.
module.exports = ({ template }) => {
  const load = template.expression('Promise.resolve().then(() => require(FILE))');
  return {
    visitor: {
      CallExpression(path) {
        const { callee, arguments: given } = path.node;
        if (callee.type === 'Import') path.replaceWith(load({ FILE: given[0] }));
      },
    },
  };
};
