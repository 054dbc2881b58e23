#pragma once

#include "platform/helpers/NetworkCredential.h"

/// Uploads to an FTP server. These calls block until the server has answered, so they are for tools and never for a
/// frame.
namespace Brackwood::WebRequest::FTP {

/// Unless this is set, a login is sent only to a server that switches to TLS.
inline bool allowClearCredentials = false;

struct FtpWebRequest {
  std::string url;
  /// "STOR" uploads a file; any other FTP command gets the last part of the address as its argument.
  std::string method = "RETR";
  std::optional<NetworkCredential> credential;
};

std::optional<FtpWebRequest> CreateFtpWebRequest(const std::string& url, const std::string& method,
                                                 const std::optional<NetworkCredential>& credential);
/// Throws when the local file cannot be read.
bool UploadFile(const std::string& localFilePath, const std::string& ftpUrl,
                const std::optional<NetworkCredential>& credential);
/// Creates the folders of the path one after another, and returns the address of the last. Goes on if the server
/// refuses one, such as a folder that exists.
std::string CreateDirectory(std::string ftpDomain, const std::string& subDirPath,
                            const std::optional<NetworkCredential>& credential);

}  // namespace Brackwood::WebRequest::FTP
