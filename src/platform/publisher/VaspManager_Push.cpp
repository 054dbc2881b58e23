#include "platform/publisher/VaspManager.h"

namespace VaspManager {

void InitRomotePush() {
  if (isVasp() && !isEmergency) Sdk::publisher->GetRemotePush(OnGetRemotePush);
}

void OnGetRemotePush(const Sdk::Result& result, const Sdk::RemotePush& remotePush) {
  if (!IsSuccess(result)) return;
  GameSetting::UpdateSetting(SettingType::PushNotify, remotePush.isAgreeNotice);
  GameSetting::UpdateSetting(SettingType::PushNight, remotePush.isAgreeNight);
}

void UpdatePush() {
  if (isVasp() && !isEmergency)
    Sdk::publisher->SetRemotePush({GameSetting::IsPushNotify, GameSetting::IsPushNight}, OnSetRemotePush);
}

void OnSetRemotePush(const Sdk::Result& result, const Sdk::RemotePush&) {
  if (!IsSuccess(result)) ShowError(result);
}

void RegistLocalPush(int id, const std::string& title, const std::string& msg, int sec) {
  UnRegistLocalPush(id);
  if (isVasp() && sec > 0) Sdk::publisher->RegisterLocalPush({id, title, msg, sec}, onLocalPushCB);
}

void UnRegistLocalPush(int id) {
  if (isVasp()) Sdk::publisher->UnregisterLocalPush(id);
}

void onLocalPushCB(const Sdk::Result& result, const Sdk::LocalPush&) { IsSuccess(result); }

}  // namespace VaspManager
