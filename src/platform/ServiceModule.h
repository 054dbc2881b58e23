#pragma once

#include "platform/IModule.h"

/// The game's only access to the publisher's platform; until `Init`, calls do nothing and answers are empty.
namespace ServiceModule {

void Init(std::unique_ptr<IModule> module);
IModule& Module();

/// Asks the user for a review if they have the game from this store; 100 means any store.
inline void ShowReview(int market) { Module().ShowReview(market); }
inline void ShowEvent() { Module().ShowEvent(); }
inline void ShowPromotion() { Module().ShowPromotion(); }
// In these two, `eventID` is the id of a text; that text is the key of the contents to show.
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
