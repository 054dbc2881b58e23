#include "engine/services/Http.h"

#include "engine/services/Curl.h"
#include "engine/services/Files.h"

/// How many bytes of an answer are taken in at once. Without a limit, a large file from a fast server could be read and
/// written within one frame, and the game would stall.
constexpr int64_t kBytesPerPoll = 2 << 20;

static int s_running = 0;

struct HttpRequest::Transfer {
  void Begin();
  bool Take(std::string_view bytes);
  void End(std::string reason);
  std::string draftFile() const { return options.file + ".part"; }

  HttpOptions options;
  std::optional<Curl> curl;
  CURLM* multi = nullptr;
  std::FILE* draft = nullptr;
  std::string body, error;
  int64_t received = 0, pauseAt = 0;
  curl_off_t expected = 0;
  long status = 0;
  bool isDone = false;
};

void HttpRequest::Transfer::Begin() {
  ++s_running;
  curl.emplace(options.url, "http,https");
  curl->Set(CURLOPT_REDIR_PROTOCOLS_STR, ToLower(options.url).starts_with("https:") ? "https" : "http,https");
  curl->Set(CURLOPT_FOLLOWLOCATION, 1L);
  curl->Set(CURLOPT_MAXREDIRS, 5L);
  curl->Set(CURLOPT_TIMEOUT_MS, static_cast<long>(TruncToInt(std::ceil(options.timeoutSeconds * 1000))));
  curl->SetStallLimit(options.stallSeconds);
  // The usual buffer is so small that one read a frame would limit the speed.
  curl->Set(CURLOPT_BUFFERSIZE, 512L << 10);
  curl->SetList(CURLOPT_HTTPHEADER, options.headers);
  curl->Set(CURLOPT_WRITEDATA, this);
  curl->Set(
      CURLOPT_WRITEFUNCTION, +[](char* bytes, size_t, size_t count, void* self) -> size_t {
        auto& transfer = *static_cast<Transfer*>(self);
        if (transfer.received >= transfer.pauseAt) return CURL_WRITEFUNC_PAUSE;
        return transfer.Take({bytes, count}) ? count : 0;
      });
  if (options.body) {
    curl->Set(CURLOPT_POSTFIELDSIZE, static_cast<long>(options.body->size()));
    curl->Set(CURLOPT_POSTFIELDS, options.body->data());
  }
  if (!options.file.empty()) {
    std::error_code ignored;
    std::filesystem::create_directories(std::filesystem::path(options.file).parent_path(), ignored);
    draft = std::fopen(draftFile().c_str(), "wbe");
    if (!draft) return End(Format("cannot write {0}: {1}", options.file, std::strerror(errno)));
  }
  multi = curl_multi_init();
  if (curl_multi_add_handle(multi, curl->handle()) != CURLM_OK) End("cannot start the transfer");
}

bool HttpRequest::Transfer::Take(std::string_view bytes) {
  received += bytes.size();
  if (received > options.maxBytes) {
    error = Format("the answer is longer than {0:n0} bytes", options.maxBytes);
  } else if (!draft) {
    body += bytes;
  } else if (std::fwrite(bytes.data(), 1, bytes.size(), draft) != bytes.size()) {
    error = Format("cannot write {0}: {1}", options.file, std::strerror(errno));
  }
  return error.empty();
}

void HttpRequest::Transfer::End(std::string reason) {
  if (std::exchange(isDone, true)) return;
  --s_running;
  if (error.empty()) error = std::move(reason);
  curl_easy_getinfo(curl->handle(), CURLINFO_RESPONSE_CODE, &status);
  if (multi) curl_multi_remove_handle(multi, curl->handle());
  curl.reset();
  curl_multi_cleanup(multi);
  if (!error.empty()) body.clear();
  if (!draft) return;

  bool isWritten = std::fclose(draft) == 0;
  if (error.empty() && status / 100 == 2 && !(isWritten && Files::Move(draftFile(), options.file))) {
    error = "cannot write " + options.file;
  }
  Files::Delete(draftFile());
}

HttpRequest::HttpRequest(HttpOptions options) : transfer_(new Transfer{std::move(options)}) { transfer_->Begin(); }
HttpRequest::~HttpRequest() { Abort(); }

bool HttpRequest::Poll() {
  Transfer& t = *transfer_;
  if (t.isDone) return true;
  bool mayBePaused = t.received > 0 && t.received >= t.pauseAt;
  t.pauseAt = t.received + kBytesPerPoll;
  int count = 0;
  if (CURLcode resumed = mayBePaused ? curl_easy_pause(t.curl->handle(), CURLPAUSE_CONT) : CURLE_OK) {
    t.End(t.curl->ErrorText(resumed));
  } else if (CURLMcode code = curl_multi_perform(t.multi, &count); code != CURLM_OK) {
    t.End(curl_multi_strerror(code));
  } else if (CURLMsg* message = curl_multi_info_read(t.multi, &count)) {
    t.End(t.curl->ErrorText(message->data.result));
  } else {
    curl_easy_getinfo(t.curl->handle(), CURLINFO_CONTENT_LENGTH_DOWNLOAD_T, &t.expected);
  }
  return t.isDone;
}

void HttpRequest::Abort() { transfer_->End("aborted"); }
int HttpRequest::running() { return s_running; }

bool HttpRequest::isDone() const { return transfer_->isDone; }
bool HttpRequest::succeeded() const { return isDone() && error().empty() && status() / 100 == 2; }
const std::string& HttpRequest::error() const { return transfer_->error; }
int HttpRequest::status() const { return static_cast<int>(transfer_->status); }
const std::string& HttpRequest::body() const { return transfer_->body; }
int64_t HttpRequest::receivedBytes() const { return transfer_->received; }

std::string HttpRequest::failure() const {
  return isDone() && error().empty() && !succeeded() ? Format("HTTP status {0}", status()) : error();
}

float HttpRequest::progress() const {
  if (succeeded()) return 1;
  return transfer_->expected > 0 ? std::min(1.f, static_cast<float>(receivedBytes()) / transfer_->expected) : 0;
}
