#include "platform/helpers/SMTP.h"

#include <openssl/evp.h>

#include <future>

#include "engine/base/Date.h"
#include "engine/services/Curl.h"

namespace Brackwood::Mail::SMTP {
namespace {

/// Throws on a malformed address. Addresses are put into commands and headers as they are, so they must not contain a
/// character that would end the command or the header.
void CheckAddresses(const MailMessage& msg) {
  auto check = [](const std::string& address) {
    bool isPlain =
        std::ranges::none_of(address, [](unsigned char c) { return c <= ' ' || c == '<' || c == '>' || c == ','; });
    if (!isPlain || std::ranges::count(address, '@') != 1 || address.starts_with('@') || address.ends_with('@')) {
      throw GameError(Format("\"{0}\" is not a mail address", AsTyped(address)));
    }
  };
  check(msg.from);
  std::ranges::for_each(msg.to, check);
}

std::string Base64(std::string_view bytes) {
  std::string text((bytes.size() + 2) / 3 * 4, '\0');
  EVP_EncodeBlock(reinterpret_cast<uint8_t*>(text.data()), reinterpret_cast<const uint8_t*>(bytes.data()),
                  Count(bytes));
  return text;
}

std::string DateHeader() {
  constexpr std::array kMonths{"Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"};
  DateTime now = DateTime::UtcNow();
  return Format("{0} {1} {2} +0000", now.day(), At(kMonths, now.month() - 1), now.ToString("yyyy HH:mm:ss"));
}

/// Writes the mail as it is sent. The subject and the body are cut into lines of at most 76 characters.
std::string Compose(const MailMessage& msg) {
  std::string text =
      Format("Date: {0}\r\nFrom: {1}\r\nTo: {2}\r\nSubject:", DateHeader(), msg.from, Join(msg.to, ",\r\n "));
  for (std::string_view rest = msg.subject; !rest.empty();) {
    std::string piece = FirstCharacters(rest, 9);
    rest.remove_prefix(piece.size());
    text += Format(" =?utf-8?B?{0}?={1}", Base64(piece), rest.empty() ? "" : "\r\n");
  }
  text +=
      "\r\nMIME-Version: 1.0\r\nContent-Type: text/html; charset=utf-8\r\nContent-Transfer-Encoding: base64\r\n\r\n";
  for (size_t at = 0; at < msg.body.size(); at += 57) text += Base64(msg.body.substr(at, 57)) + "\r\n";
  return text;
}

/// Sends the mail; returns the error, which it also logs, or an empty text.
std::string Deliver(const SmtpClient& client, const MailMessage& msg) {
  Curl curl(Format("smtp://{0}:{1}", client.host, client.port), "smtp");
  if (client.enableSsl) curl.Set(CURLOPT_USE_SSL, long{CURLUSESSL_ALL});
  curl.Set(CURLOPT_USERNAME, client.credentials.userName.c_str());
  curl.Set(CURLOPT_PASSWORD, client.credentials.password.c_str());
  curl.Set(CURLOPT_MAIL_FROM, msg.from.c_str());
  curl.SetList(CURLOPT_MAIL_RCPT, msg.to);
  curl.SetUpload(Compose(msg));
  std::string error = msg.to.empty() ? "the message has no recipient" : curl.Perform();
  if (!error.empty()) Log::Error("[SMTP] Error : {0}", error);
  return error;
}

/// Calls the handler on the main thread once the mail has been sent or has failed.
class MailWatcher : public Component {
 public:
  std::future<std::string> error;
  std::string sender;
  SendCompletedEventHandler handler;

 protected:
  void OnUpdate() override {
    if (error.wait_for(std::chrono::seconds(0)) != std::future_status::ready) return;
    Destroy(Ref<::Object>(object()));
    handler(error.get(), sender);
  }
};

}  // namespace

SmtpClient CreateSmtpClent(const std::string& address, const std::string& password, const std::string&, int) {
  return {.host = submissionHost, .credentials = {address, password}};
}

MailMessage CreateMailMsg(std::string from, std::span<const std::string> to, std::string subject, std::string body,
                          const std::string& lable) {
  if (size_t at = from.find('@'); !lable.empty() && at != from.npos) from.insert(at, "+" + lable);
  MailMessage msg{std::move(from), {to.begin(), to.end()}, std::move(subject), std::move(body)};
  CheckAddresses(msg);
  return msg;
}

MailMessage CreateMailMsg(std::string from, const std::string& to, std::string subject, std::string body,
                          const std::string& lable) {
  return CreateMailMsg(std::move(from), std::span(&to, 1), std::move(subject), std::move(body), lable);
}

bool SendMail(const SmtpClient& client, const MailMessage& msg) {
  CheckAddresses(msg);
  if (std::string error = Deliver(client, msg); !error.empty()) throw GameError(error);
  return true;
}

void AsyncSendMail(SmtpClient client, MailMessage msg, SendCompletedEventHandler completeHandler) {
  CheckAddresses(msg);
  Ref<::Object> holder = ::Object::Create("[Mail]");
  holder->staysAcrossScenes = true;
  Ref<MailWatcher> watcher = holder->Add<MailWatcher>();
  watcher->sender = msg.from;
  watcher->handler = std::move(completeHandler);
  watcher->error = std::async(std::launch::async, Deliver, std::move(client), std::move(msg));
}

}  // namespace Brackwood::Mail::SMTP
