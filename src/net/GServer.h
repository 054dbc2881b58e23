#pragma once

/// How far the login at the game server has come.
namespace Net::GServer {

inline bool isLogin = false;
inline uint8_t loadDataCount = 0;

void OnDefault();
void OnLogin(bool value);
void OnLoadDataCount(int value);
uint8_t OnAddLoadDataCount(int count);

template <class... Args>
void LOG(std::string_view pattern, const Args&... arguments) {
  Log::Info("[NET] {0}", Format(pattern, arguments...));
}

}  // namespace Net::GServer
