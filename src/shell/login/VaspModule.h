/*
 * Gives the game access to the publisher's platform through plain numbers and strings, so callers
 * need none of the SDK's types. The class adds no fields: what it reports about the account comes
 * from variables that the sign-in code sets.
 */
#pragma once

#include "platform/IModule.h"

/// Passes on to the publisher's SDK what the game asks of the publisher's platform.
class VaspModule : public IModule {
 public:
  void ShowReview(int market) override;
  void ShowPromotion() override;
  void ShowDirectBanner(int eventID) override;
  void ShowCustomView(int eventID) override;
  void ShowNotice() override;
  void ShowInquire() override;
  void ShowPrivacy() override;
  void ShowCommunity() override;
  void VaspLogin() override;
  void ShowVasp() override;
  std::string GetPID() override;
  std::string GetUID() override;
  std::string GetGameToken() override;
  bool IsAccount() override;
  bool IsGuest() override;
  void SendLocalPush(int id, const std::string& title, const std::string& msg, int sec) override;
  void CancelLocalPush(int id) override;
  bool GetOfferwallState() override;
  void ShowOfferwall() override;
};
