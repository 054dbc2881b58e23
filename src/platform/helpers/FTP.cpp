#include "platform/helpers/FTP.h"

#include "app/helpers/Debug.h"
#include "engine/services/Curl.h"
#include "engine/services/Files.h"

namespace Brackwood::WebRequest::FTP {
namespace {

/// Where the "user:password@" of an address ends; 0 without one.
size_t LoginEnd(std::string_view url) {
  size_t scheme = url.find("://");
  return url.substr(0, url.find('/', scheme == url.npos ? 0 : scheme + 3)).rfind('@') + 1;
}

bool Perform(const FtpWebRequest& request, std::string upload = {}) {
  bool isUpload = request.method == "STOR";
  size_t name = request.url.rfind('/') + 1;
  Curl curl(isUpload ? request.url : request.url.substr(0, name), "ftp,ftps");
  if (isUpload) {
    curl.SetUpload(std::move(upload));
  } else {
    curl.Set(CURLOPT_NOBODY, 1L);
    curl.SetList(CURLOPT_POSTQUOTE, {request.method + " " + request.url.substr(name)});
  }
  if (request.credential) {
    curl.Set(CURLOPT_USERNAME, request.credential->userName.c_str());
    curl.Set(CURLOPT_PASSWORD, request.credential->password.c_str());
  }
  if ((request.credential || LoginEnd(request.url) > 0) && !allowClearCredentials)
    curl.Set(CURLOPT_USE_SSL, long{CURLUSESSL_ALL});

  if (std::string error = curl.Perform(); !error.empty()) {
    Log::Error("[FTP] Error : {0}", error);
    return false;
  }
  long status = 0;
  curl_easy_getinfo(curl.handle(), CURLINFO_RESPONSE_CODE, &status);
  Debug::LogFormat("[FTP] Response : {0}", status);
  return true;
}

}  // namespace

std::optional<FtpWebRequest> CreateFtpWebRequest(const std::string& url, const std::string& method,
                                                 const std::optional<NetworkCredential>& credential) {
  if (url.empty()) return {};
  std::string lower = ToLower(url);
  // A line break in an address would start another FTP command.
  if (!(lower.starts_with("ftp://") || lower.starts_with("ftps://")) ||
      (url + method).find_first_of("\r\n") != url.npos) {
    Log::Error("[FTP] FtpWebRequest create failed! url : {0}", url.substr(LoginEnd(url)));
    return {};
  }
  FtpWebRequest request{.url = url, .credential = credential};
  if (!method.empty()) request.method = method;
  return request;
}

bool UploadFile(const std::string& localFilePath, const std::string& ftpUrl,
                const std::optional<NetworkCredential>& credential) {
  auto request = localFilePath.empty() ? std::nullopt : CreateFtpWebRequest(ftpUrl, "STOR", credential);
  if (!request) return false;
  auto bytes = Files::Read(localFilePath);
  if (!bytes) throw GameError("cannot read " + localFilePath);
  return Perform(*request, std::move(*bytes));
}

std::string CreateDirectory(std::string ftpDomain, const std::string& subDirPath,
                            const std::optional<NetworkCredential>& credential) {
  if (ftpDomain.empty() || subDirPath.empty()) return {};
  for (const auto& part : Split(subDirPath, '/')) {
    ftpDomain += "/" + part;
    auto request = CreateFtpWebRequest(ftpDomain, "MKD", credential);
    if (!request) {
      Log::Error("[FTP] Failed to create FtpWebRequest");
      return {};
    }
    Perform(*request);
  }
  return ftpDomain;
}

}  // namespace Brackwood::WebRequest::FTP
