#pragma once

#include "engine/scene/Component.h"
#include "net/NetworkTypes.h"

class INetworkAction;
class NetworkManager;

/// The pump: drives the transport, hands received messages to their receivers, and reconnects the game server.
class g_NetManager : public Component {
 public:
  /// The address that a reconnect reports.
  static inline const std::string& (*clientIP)() = nullptr;
  /// Keeps the error of a message that could not be handled.
  static inline Callback<std::string_view> logFault;

  /// Without an action handler nothing is shown, and a lost game server is reconnected unasked.
  void Initialize(NetworkManager& manager, INetworkAction* action);

  /// One step of the transport and one event; false when there was none.
  bool Step();
  /// An error in the receiver costs this message only, and gives false. So do an unknown id and an answer that nobody
  /// waits for: taken twice, it would pay twice or reopen a page.
  bool OnRecvMessage(MessageId id, SERVER_TYPE type, PacketRead& in);
  /// Whether it answers the request whose id is one less.
  static bool IsAnswer(MessageId id);
  void Reconnect();
  /// Whether the user is being asked to reconnect. A no ends the offer too, since the login starts the connections
  /// afresh.
  bool isReconnectOffered() const;
  /// Only one call can wait: a second one replaces it.
  void SendMessage(Callback<> message, float fDelay);

  /// One for each server, since a second one may be connected while the first is waited for.
  std::array<NetworkCallBack::OnConnectResult, ToInt(SERVER_TYPE::SERVER_MAX)> Callback_connect;
  NetworkCallBack::OnRecvMessage Callback_recv;
  NetworkCallBack::OnRecvMessageAx Callback_recv_Ax;
  NetworkCallBack::OnRecvMessageCx Callback_recv_Cx;

 private:
  void OnRealTimeStep() override { Step(); }
  void OnApplicationPause(bool paused) override;
  void OnApplicationFocus(bool focused) override;
  void OnApplicationQuit() override;

  void OnRecvMessageSystem(MessageId id, SERVER_TYPE type, PacketRead& in);
  void OnReconnectResult(SERVER_TYPE type, PacketRead& in);
  void OnGameServerNamed(PacketRead& in);
  void OnConnectResult(bool result, SERVER_TYPE type);
  void OnDisconnectResult(SERVER_TYPE type);
  void UpdateReconnectMode(SERVER_TYPE type);
  void SendTicket(SERVER_TYPE type);
  void GiveUpReconnect(SERVER_TYPE type);
  void CheckResume();
  void DisconnectByResume();
  void OnPacketDisorder();

  NetworkManager* _networkmanager = nullptr;
  INetworkAction* _networkAction = nullptr;
  SERVER_TYPE ConnectingServerType = SERVER_TYPE::BSERVER;
  bool bOnResumeConnectionStatus = false;
  /// The user has been asked to reconnect and has not answered yet.
  bool isReconnectOffered_ = false;
  /// A request was lost with the connection. Only a new login can tell whether the server has carried it out.
  bool isAnswerLost_ = false;
  Callback<> onEvent;
};
