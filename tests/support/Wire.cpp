#include "tests/support/Wire.h"

#include "engine/scene/Object.h"
#include "net/g_NetManager.h"

void RecordedActions::OnReconnectMode(Callback<> call) {
  calls.push_back("OnReconnectMode");
  reconnect = std::move(call);
}

Wire::Wire(INetworkAction* handler) {
  Reset();
  net.Initialize(handler ? handler : &actions);
}

void Wire::Reset() {
  net.Release();
  net.ResetSendQ();
  if (net.g_Network) Destroy(Ref<Object>(net.g_Network->object()));
  Packet::UnlockAll();
  Packet::UnlockAllAX();
  Packet::UnlockAllCX();
}

bool Wire::ReceiveBytes(MessageId id, std::vector<uint8_t> body) {
  if (g_NetManager::IsAnswer(id)) Packet::Lock(MessageId(id.value - 1));
  PacketRead in(std::move(body));
  return net.g_Network->OnRecvMessage(id, ServerOf(id), in);
}

std::vector<std::string> Wire::Sent() const {
  std::vector<std::string> names;
  for (const NetworkSend& message : net.NetworkSendQ) names.push_back(message.packetType.name());
  return names;
}

NetworkSend Wire::TakeMessage(MessageId id) {
  auto found = std::ranges::find(net.NetworkSendQ, id, &NetworkSend::packetType);
  if (found == net.NetworkSendQ.end())
    throw GameError(Format("{0} was not sent, but [{1}]", id.name(), Join(Sent(), ", ")));
  NetworkSend message = std::move(*found);
  net.NetworkSendQ.erase(found);
  return message;
}
