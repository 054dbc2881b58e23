#pragma once

/// What the device is, and from where it reaches the internet.
namespace Brackwood::Analytics {

// Each is "unknown" where the platform does not reveal it.
std::string DeviceName();
std::string DeviceModel();
std::string DeviceID();

const std::string& ClientIP();
const std::string& ClientCountry();
/// Asks the service host for the address and the country, waiting three seconds at most. Without an answer the address
/// is empty and the country stays as it was.
Routine GetClientIP();

}  // namespace Brackwood::Analytics
