#pragma once

/// The addresses of everything on the content-delivery server.
namespace Brackwood::Service::Patch::URL {

void SetRootURL(std::string url);
/// Throws before `SetRootURL`.
const std::string& rootURL();
std::string market();

std::string whiteListURL();
std::string marketConfigURL();
std::string serverConfigURL();
std::string appConfigURL();
std::string adTestConfigURL();
std::string resourcesDirURL();
std::string resourcesJsonURL();
std::string BundleURL(std::string_view targetDirName, std::string_view bundleName);

}  // namespace Brackwood::Service::Patch::URL
