#pragma once

#include "ui/boxes/MessageTypes.h"

/// What the game asks of the publisher's platform. This base class serves where there is no such platform: it does
/// nothing, and nobody is signed in.
class IModule {
 public:
  virtual ~IModule() = default;

  virtual void ShowReview(int /*market*/) {}
  virtual void ShowEvent() {}
  virtual void ShowPromotion() {}
  virtual void ShowDirectBanner(int /*eventID*/) {}
  virtual void ShowCustomView(int /*eventID*/) {}
  virtual void ShowNotice() {}
  virtual void ShowInquire() {}
  virtual void ShowPrivacy() {}
  virtual void ShowCommunity() {}
  virtual void ShowCoupon() {}
  virtual void VaspLogin() {}
  virtual void ShowVasp() {}
  virtual std::string GetPID() { return ""; }
  virtual std::string GetUID() { return "0"; }
  virtual std::string GetGameToken() { return ""; }
  virtual bool IsAccount() { return false; }
  virtual bool IsGuest() { return false; }
  virtual void AccountAlert(MsgID) {}
  virtual void SendLocalPush(int /*id*/, const std::string& /*title*/, const std::string& /*msg*/, int /*sec*/) {}
  virtual void CancelLocalPush(int /*id*/) {}
  virtual bool GetOfferwallState() { return false; }
  virtual void ShowOfferwall() {}
};
