/*
 * Measures the round trip of encrypted messages, with client and server taking turns in one loop.
 * The client sends a batch of 100, the server replies to each with the same body, and the next
 * batch waits until all replies are in.
 */
#include <benchmark/benchmark.h>

#include "net/g_NetManager.h"
#include "standin/Peers.h"
#include "tests/support/Wire.h"

namespace {

/// Sends messages of 200 bytes to a local server and back, encrypted both ways. The time includes the server's work.
void MessagesThereAndBack(benchmark::State& state) {
  constexpr int kBatch = 100;
  using enum PROTOCOL_TYPE;
  const std::vector<uint8_t> body(200, 7);
  auto payload = [&](PacketWriter& writer) { writer.WriteBytes(body); };

  Log::Capture quiet;
  StandIn::Peers peers;
  peers.game.cipher = PACKET_ENCRYPT_TYPE::pET_AES;
  peers.game.On(N_DAILY_UPDATE, [&](StandIn::Session& session, PacketRead&) { session.Send(E_DAILY_UPDATE, payload); });
  Wire wire;
  int64_t sent = 0, received = 0;
  // Adds 1 only if all 200 bytes came back unchanged.
  wire.net.CallBackRecv([&](PROTOCOL_TYPE, PacketRead& in) { received += in.ReadBytes(200) == body; });
  wire.net.ConnectedToServer(peers.kHost, peers.game.port(), nullptr, SERVER_TYPE::GSERVER);

  for (auto _ : state) {
    for (int i = 0; i < kBatch; ++i, ++sent) Net::Notify(N_DAILY_UPDATE, payload);
    // Also ends when the connection is gone, which the check after the loop then reports.
    while (received < sent && wire.net.SocketNetwork(SERVER_TYPE::GSERVER)) {
      // The server gets its turn when the client's step returns false.
      if (!wire.net.g_Network->Step()) peers.Poll();
    }
  }
  if (received != sent) state.SkipWithError("the connection was lost");
  state.SetItemsProcessed(received);
}
BENCHMARK(MessagesThereAndBack);

}  // namespace
