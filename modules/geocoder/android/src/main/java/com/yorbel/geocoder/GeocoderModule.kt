package com.yorbel.geocoder

import android.location.Address
import android.location.Geocoder
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Coroutine
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.util.Locale
import kotlinx.coroutines.Dispatchers
import kotlinx.coroutines.withContext

/** Android's geocoder, which answers whoever asks; `expo-location` asks for the position's permission first. */
class GeocoderModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("YorbelGeocoder")

    AsyncFunction("find") Coroutine { text: String ->
      ask { getFromLocationName(text, 10) }
    }

    AsyncFunction("at") Coroutine { latitude: Double, longitude: Double ->
      ask { getFromLocation(latitude, longitude, 1) }
    }
  }

  /** It waits for the network, and the other modules' functions would wait with it. */
  private suspend fun ask(question: Geocoder.() -> List<Address>?) = withContext(Dispatchers.IO) {
    val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
    Geocoder(context, Locale("es", "ES")).question().orEmpty().map { describe(it) }
  }

  /** As `GeocodedPlace` in `app/platform/location.ts`. */
  private fun describe(address: Address) = mapOf(
    "formattedAddress" to address.getAddressLine(0),
    "subAdminArea" to (address.subAdminArea ?: address.adminArea),
    "locality" to address.locality,
    "postalCode" to address.postalCode,
    "country" to address.countryName,
    "countryCode" to address.countryCode,
    "position" to mapOf("lat" to address.latitude, "lng" to address.longitude)
  ).filterValues { it != null }
}
