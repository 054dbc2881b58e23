/*
 * Runs the HTTP client and the TCP socket against a small server on the same machine. Serve picks
 * its answer by the path of the request, among them answers that are cut off, stalled or
 * redirected to a local file. The clients do not block: tests poll them until they are done or a
 * time limit passes, then look at the result. The socket tests bring their own peer.
 */
#include <future>

#include "engine/services/Files.h"
#include "engine/services/Http.h"
#include "engine/services/TcpSocket.h"
#include "tests/support/engine/LoopbackServer.h"

namespace {

using Peer = LoopbackServer::Peer;
using State = TcpSocket::State;

void Serve(const Peer& peer) {
  // The request line reads like "GET /big HTTP/1.1", so part 1 is the path. The added space keeps
  // that index valid when the request is empty.
  std::string path = Split(peer.ReadHttpRequest() + " ", ' ')[1];
  if (path == "/big") return peer.WriteHttpAnswer(200, std::string(1 << 20, 'x'));
  if (path == "/echo") return peer.WriteHttpAnswer(200, peer.Read(4));
  // Promises 10 bytes and sends 4, so the end of the connection comes too early.
  if (path == "/cut") return peer.Write("HTTP/1.1 200 X\r\nContent-Length: 10\r\n\r\nhalf");
  if (path == "/local") return peer.Write("HTTP/1.1 302 X\r\nLocation: file:///etc/passwd\r\n\r\n");
  if (path != "/stall") return peer.WriteHttpAnswer(404, "no");
  peer.Write("HTTP/1.1 200 X\r\nContent-Length: 8\r\n\r\nhalf");
  // Waiting here keeps the connection open after 4 of the 8 bytes, so that the client sees a stall
  // and not an end.
  peer.Read();
}

class HttpTest : public testing::Test {
 protected:
  static bool Finish(HttpRequest& request) {
    return Eventually([&] { return request.Poll(); });
  }

  LoopbackServer server{Serve};
  std::string root = server.Url("http");
  TemporaryFolder folder;
};

State Settled(TcpSocket& socket) {
  // The outcome of the wait is ignored on purpose: after a timeout the caller's check shows the
  // state Connecting.
  Eventually([&] { return socket.Poll() != State::Connecting; });
  return socket.state();
}

}  // namespace

TEST_F(HttpTest, BringsAnswersToMemoryOrFile) {
  HttpRequest post({.url = root + "/echo", .body = "ping"}), missing({.url = root + "/none"}),
      download({.url = root + "/big", .file = folder / "new/big"});
  ASSERT_TRUE(Finish(post) && Finish(missing) && Finish(download));
  EXPECT_EQ(post.body(), "ping");
  // A 404 is a complete answer, so there is no connection error, yet the request counts as failed.
  EXPECT_EQ(missing.error(), "");
  EXPECT_EQ(missing.failure(), "HTTP status 404");
  EXPECT_TRUE(download.succeeded());
  EXPECT_EQ(Files::Size(folder / "new/big"), 1 << 20);
}

TEST_F(HttpTest, AFailedDownloadKeepsTheOldFile) {
  Files::Write(folder / "file", "old");
  // The cases fail at different points: the status, the length, the redirect, the address itself,
  // the size limit (1000 bytes against 1 MiB) and the time limit.
  const HttpOptions cases[] = {{.url = root + "/none"},
                               {.url = root + "/cut"},
                               {.url = root + "/local"},
                               {.url = "file:///etc/passwd"},
                               {.url = root + "/big", .maxBytes = 1000},
                               {.url = root + "/stall", .timeoutSeconds = 0.05f},
                               {.url = ""}};
  for (HttpOptions options : cases) {
    SCOPED_TRACE(options.url);
    options.file = folder / "file";
    HttpRequest request(options);
    ASSERT_TRUE(Finish(request));
    EXPECT_FALSE(request.succeeded());
    EXPECT_NE(request.failure(), "");
    EXPECT_EQ(Files::Read(options.file), "old");
    // The old file must also be alone in the folder, so no partial download is left beside it.
    EXPECT_THAT(Files::List(folder.path()), testing::ElementsAre("file"));
  }
}

TEST_F(HttpTest, ShowsProgressWhileTheServerStalls) {
  HttpRequest request({.url = root + "/stall"});
  // Progress is 4 of 8 bytes while the request is still unfinished.
  EXPECT_TRUE(Eventually([&] { return !request.Poll() && request.progress() == 0.5f; }));
  request.Abort();
  EXPECT_TRUE(request.Poll());
  EXPECT_FALSE(request.succeeded());
}

TEST(TcpSocket, KeepsUnsentBytesAndReadsThePeersLastOnes) {
  // 12 MiB is more than the system's socket buffers take while the peer does not read, so some
  // bytes must wait in the socket. The marks in it would show a lost or displaced block.
  std::vector<uint8_t> sent(12 << 20), answer;
  for (size_t i = 0; i < sent.size(); i += 251) sent[i] = i % 256;
  std::promise<void> mayRead;
  LoopbackServer server([&](const Peer& peer) {
    // The limit ends the wait if the test stops before it sets the promise.
    mayRead.get_future().wait_for(std::chrono::seconds(5));
    std::string got = peer.Read(sent.size());
    peer.Write(got.size() == sent.size() && std::memcmp(got.data(), sent.data(), got.size()) == 0 ? "same" : "differs");
  });

  TcpSocket socket;
  socket.Connect("localhost", server.port);
  ASSERT_EQ(Settled(socket), State::Connected);
  EXPECT_EQ(socket.localAddress(), "127.0.0.1");
  EXPECT_TRUE(socket.Send(sent));
  EXPECT_GT(socket.unsentBytes(), 0u);
  mayRead.set_value();
  // Receive comes before the state check in every round, so bytes that arrive together with the
  // close are still collected.
  EXPECT_TRUE(Eventually([&] { return socket.Receive(answer), socket.Poll() == State::Closed; }));
  EXPECT_EQ(std::string(answer.begin(), answer.end()), "same");
  EXPECT_FALSE(socket.Send(answer));
}

TEST(TcpSocket, SaysWhyItCannotConnect) {
  // Starting and stopping a server yields a port where nobody listens any more.
  LoopbackServer gone([](const Peer&) {});
  gone.Stop();
  // The third port is above 65535, the highest there is. One socket serves all cases, so a failure
  // must not spoil the next attempt.
  const std::pair<const char*, int> cases[] = {{"127.0.0.1", gone.port}, {"no such host", 80}, {"127.0.0.1", 70000}};
  TcpSocket socket;
  for (auto [host, port] : cases) {
    socket.Connect(host, port, 0.2f);
    EXPECT_EQ(Settled(socket), State::Failed) << host;
    EXPECT_NE(socket.error(), "");
  }
}
