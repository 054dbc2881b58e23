#pragma once

#include <thread>

/// A server on a free loopback port that talks to one client after the other, on a thread of its own.
class LoopbackServer {
 public:
  /// The connection to one client; its calls block.
  struct Peer {
    /// Returns a line without its line break; nothing at the end of the stream.
    std::optional<std::string> ReadLine() const;
    /// Returns up to `count` bytes, fewer at the end of the stream.
    std::string Read(size_t count = SIZE_MAX) const;
    void Write(std::string_view bytes) const;
    /// Reads the head of an HTTP request and returns its first line.
    std::string ReadHttpRequest() const;
    void WriteHttpAnswer(int status, std::string_view body) const;

    int handle;
  };

  explicit LoopbackServer(std::function<void(const Peer&)> talk);
  ~LoopbackServer() { Stop(); }

  /// Waits until the current client has been served; from then on the port refuses connections.
  void Stop();
  std::string Url(std::string_view scheme) const { return Format("{0}://127.0.0.1:{1}", scheme, port); }

  int port = 0;

 private:
  int listener_;
  std::thread thread_;
};

/// Asks `isDone` again and again, for five real seconds at most.
bool Eventually(const std::function<bool()>& isDone);
