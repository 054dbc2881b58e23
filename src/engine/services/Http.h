#pragma once

/// What to ask a web server for.
struct HttpOptions {
  /// http or https.
  std::string url;
  /// With a body the request is a POST.
  std::optional<std::string> body;
  /// Lines such as "Content-Type: application/json".
  std::vector<std::string> headers;
  /// If set, the answer is written to this file, which appears only when it is complete and the status is good.
  std::string file;
  /// For the whole transfer; 0 means no limit.
  float timeoutSeconds = 30;
  /// The limit for connecting, and after that for each pause in which the server sends nothing.
  int stallSeconds = 20;
  int64_t maxBytes = 16 << 20;
};

/// One HTTP transfer. It never blocks, and goes on only when `Poll` is called. Destroying it aborts the transfer.
class HttpRequest {
 public:
  explicit HttpRequest(HttpOptions options);
  ~HttpRequest();
  HttpRequest(const HttpRequest&) = delete;

  /// Does what can be done now; true once the transfer has ended, well or not.
  bool Poll();
  void Abort();
  /// How many transfers are under way.
  static int running();

  bool isDone() const;
  /// Done, without error, with a status of 2xx.
  bool succeeded() const;
  /// Why no whole answer came; empty for any whole answer, whatever its status.
  const std::string& error() const;
  /// The `error`, or the status in words if the server reported a failure.
  std::string failure() const;
  int status() const;
  const std::string& body() const;

  int64_t receivedBytes() const;
  /// From 0 to 1. If the server names no length, it stays 0 until the end.
  float progress() const;

 private:
  struct Transfer;
  std::unique_ptr<Transfer> transfer_;
};
