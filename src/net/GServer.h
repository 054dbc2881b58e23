#pragma once

#include "net/MessageId.h"

/// How far the login at the game server has come.
namespace Net::GServer {

inline bool isLogin = false;
inline uint8_t loadDataCount = 0;

void OnDefault();
void OnLogin(bool value);
void OnLoadDataCount(int value);
uint8_t OnAddLoadDataCount(int count);

/// The messages by which the server fills the managers after a login.
constexpr PROTOCOL_TYPE kLoadEvents[] = {PROTOCOL_TYPE::E_LOAD_GAMEINFO,    PROTOCOL_TYPE::E_LOAD_CARDINFO,
                                         PROTOCOL_TYPE::E_LOAD_CARDINFO_EX, PROTOCOL_TYPE::E_LOAD_ITEMINFO,
                                         PROTOCOL_TYPE::E_LOAD_CLUBINFO,    PROTOCOL_TYPE::E_LOAD_MYPLAYERINFO};
/// Makes `PacketChecker` notice if one of these messages never comes. It watches only requests that wait for an answer.
/// So `E_LOAD_GAMEINFO` is locked as if it were such a request, until the user is logged in.
void AwaitLoadEvents();
/// Stores the key by which the game server recognises the user when the client reconnects.
void KeepTicket(int tokenKey);

template <class... Args>
void LOG(std::string_view pattern, const Args&... arguments) {
  Log::Info("[NET] {0}", Format(pattern, arguments...));
}

}  // namespace Net::GServer
