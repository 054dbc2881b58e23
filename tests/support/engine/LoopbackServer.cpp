#include "tests/support/engine/LoopbackServer.h"

#include <netinet/in.h>
#include <sys/socket.h>
#include <unistd.h>

LoopbackServer::LoopbackServer(std::function<void(const Peer&)> talk) : listener_(socket(AF_INET, SOCK_STREAM, 0)) {
  sockaddr_in place{.sin_family = AF_INET, .sin_addr = {htonl(INADDR_LOOPBACK)}};
  auto* address = reinterpret_cast<sockaddr*>(&place);
  socklen_t size = sizeof place;
  if (bind(listener_, address, size) || listen(listener_, 8) || getsockname(listener_, address, &size))
    throw GameError("no loopback port");
  port = ntohs(place.sin_port);
  thread_ = std::thread([this, talk] {
    for (int client; (client = accept(listener_, nullptr, nullptr)) >= 0; close(client)) {
      timeval patience{.tv_sec = 5};
      setsockopt(client, SOL_SOCKET, SO_RCVTIMEO, &patience, sizeof patience);
      talk({client});
    }
  });
}

void LoopbackServer::Stop() {
  if (!thread_.joinable()) return;
  shutdown(listener_, SHUT_RDWR);
  thread_.join();
  close(listener_);
}

std::string LoopbackServer::Peer::Read(size_t count) const {
  std::string bytes;
  char buffer[16 << 10];
  for (ssize_t got;
       bytes.size() < count && (got = recv(handle, buffer, std::min(sizeof buffer, count - bytes.size()), 0)) > 0;) {
    bytes.append(buffer, got);
  }
  return bytes;
}

std::optional<std::string> LoopbackServer::Peer::ReadLine() const {
  std::string line;
  for (std::string c; (c = Read(1)) != "\n"; line += c) {
    if (c.empty()) return {};
  }
  return Replace(line, "\r", "");
}

void LoopbackServer::Peer::Write(std::string_view bytes) const {
  send(handle, bytes.data(), bytes.size(), MSG_NOSIGNAL);
}

std::string LoopbackServer::Peer::ReadHttpRequest() const {
  std::string first = ReadLine().value_or("");
  while (!ReadLine().value_or("").empty()) {
  }
  return first;
}

void LoopbackServer::Peer::WriteHttpAnswer(int status, std::string_view body) const {
  Write(Format("HTTP/1.1 {0} X\r\nContent-Length: {1}\r\nConnection: close\r\n\r\n{2}", status, body.size(), body));
}

bool Eventually(const std::function<bool()>& isDone) {
  using namespace std::chrono;
  for (auto deadline = steady_clock::now() + 5s; !isDone(); std::this_thread::sleep_for(1ms)) {
    if (steady_clock::now() > deadline) return false;
  }
  return true;
}
