#pragma once

#include "platform/helpers/NetworkCredential.h"

/// Sends e-mail through a mail-submission server.
namespace Brackwood::Mail::SMTP {

/// The server that every client uses.
inline std::string submissionHost = "localhost";

/// Called with the error, which is empty when the mail went out, and the sender's address.
using SendCompletedEventHandler = Callback<const std::string&, const std::string&>;

struct SmtpClient {
  std::string host;
  int port = 587;
  NetworkCredential credentials;
  /// While this is set, nothing is sent to a server that does not switch to TLS.
  bool enableSsl = true;
};

struct MailMessage {
  std::string from;
  std::vector<std::string> to;
  std::string subject;
  /// The text as HTML.
  std::string body;
};

/// A client of `submissionHost` on port 587, whatever `host` and `port` say.
SmtpClient CreateSmtpClent(const std::string& address, const std::string& password, const std::string& host, int port);
/// A label makes the sender "name+label@host". Throws on a malformed address.
MailMessage CreateMailMsg(std::string from, std::span<const std::string> to, std::string subject, std::string body,
                          const std::string& lable);
MailMessage CreateMailMsg(std::string from, const std::string& to, std::string subject, std::string body,
                          const std::string& lable);

/// Blocks until the server has answered; a failure is logged and throws.
bool SendMail(const SmtpClient& client, const MailMessage& msg);
/// The handler is called on the main thread.
void AsyncSendMail(SmtpClient client, MailMessage msg, SendCompletedEventHandler completeHandler = {});

}  // namespace Brackwood::Mail::SMTP
