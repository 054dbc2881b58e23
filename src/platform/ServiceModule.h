#pragma once

#include "platform/IModule.h"

/// The one way to the publisher's platform; without a module nothing happens and answers are empty.
namespace ServiceModule {

void Init(std::unique_ptr<IModule> module);
IModule& Module();

/// Asks for a review in that store; 100 means any.
inline void ShowReview(int market) { Module().ShowReview(market); }
inline void ShowEvent() { Module().ShowEvent(); }
inline void ShowPromotion() { Module().ShowPromotion(); }
// The id is that of a text which holds the key of the contents.
inline void ShowDirectBanner(int eventID) { Module().ShowDirectBanner(eventID); }
inline void ShowCustomView(int eventID) { Module().ShowCustomView(eventID); }
inline void ShowNotice() { Module().ShowNotice(); }
inline void showInquire() { Module().ShowInquire(); }
inline void ShowPrivacy() { Module().ShowPrivacy(); }
inline void ShowCommunity() { Module().ShowCommunity(); }
inline void ShowCoupon() { Module().ShowCoupon(); }
inline void VaspLogin() { Module().VaspLogin(); }
inline void ShowVasp() { Module().ShowVasp(); }
/// The player id of the signed-in account.
inline std::string GetPID() { return Module().GetPID(); }
inline std::string GetUID() { return Module().GetUID(); }
inline std::string GetGameToken() { return Module().GetGameToken(); }
inline bool IsAccount() { return Module().IsAccount(); }
inline bool IsGuest() { return Module().IsGuest(); }
inline void AccountAlert(MsgID id) { Module().AccountAlert(id); }
inline void SendLocalPush(int id, const std::string& title, const std::string& msg, int sec) {
  Module().SendLocalPush(id, title, msg, sec);
}
inline void CancelLocalPush(int id) { Module().CancelLocalPush(id); }
inline bool GetOfferwallState() { return Module().GetOfferwallState(); }
inline void ShowOfferwall() { Module().ShowOfferwall(); }

}  // namespace ServiceModule
