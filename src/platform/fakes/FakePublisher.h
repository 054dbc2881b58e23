#pragma once

#include "platform/sdk/Publisher.h"

/// A fake of the publisher's platform with one guest and one account, both kept in the preferences. Session tokens are
/// never stored.
class FakePublisher : public Sdk::Publisher, public Tracked {
 public:
  void Initialize(Sdk::Answer<const Sdk::AuthInitResult&> answer) override;
  void CheckMaintenance(bool showNotice, Sdk::Answer<> answer) override;
  void SetEmergencyMode() override {}
  void EnableTracker(const std::string&) override {}
  void SendAnalyticsEvent(std::string_view name) override { Log::Info("Analytics event: {0}", name); }

  void Login(Sdk::LoginType type, Sdk::OnLogin answer) override;
  void ShowLoginSelection(const Json& current, const Json& used, Sdk::OnLogin answer) override;
  void Logout(Sdk::Answer<> answer) override;
  Sdk::Account GetAccount() const override;

  void ShowPromotion(Sdk::PromotionKind kind, bool isForced, Sdk::OnPromotion answer) override;
  void ShowCustomContents(Sdk::ContentsKind kind, const std::string& contentsKey, Sdk::OnPromotion answer) override;
  void ShowDialog(Sdk::DialogKind kind, const std::string& vid, Sdk::Answer<> answer) override;
  void ShowTerms(Sdk::Answer<> answer) override;
  void ShowReview() override;
  bool IsOfferwallEnabled() const override { return true; }
  void ShowOfferwall(Sdk::OnPromotion answer) override;
  void ShowExit(Sdk::OnPromotion answer) override;

  void GetRemotePush(Sdk::Answer<const Sdk::RemotePush&> answer) override;
  void SetRemotePush(const Sdk::RemotePush& agreement, Sdk::Answer<const Sdk::RemotePush&> answer) override;
  void RegisterLocalPush(const Sdk::LocalPush& push, Sdk::Answer<const Sdk::LocalPush&> answer) override;
  void UnregisterLocalPush(int noticeId) override { localPushes.Remove(noticeId); }

  void GetMyProfile(Sdk::OnProfiles answer) override;
  void GetFriends(Sdk::FriendType type, Sdk::OnProfiles answer) override;
  void SendInvitation(const std::string& uid, const std::string& text, Sdk::Answer<> answer) override;
  bool IsFacebookLogin() const override;
  void GetFacebookProfile(Sdk::OnProfiles answer) override;
  void GetFacebookFriends(Sdk::OnProfiles answer) override;
  void ShowFacebookInvitation(const Sdk::FacebookMessage& message,
                              Sdk::Answer<const std::vector<std::string>&> answer) override;

  /// By notice id.
  Map<int, Sdk::LocalPush> localPushes;
  /// The user ids that were sent an invitation.
  std::vector<std::string> invited;

 private:
  Sdk::Account AccountOf(Sdk::LoginType kind) const;
  void SignIn(Sdk::LoginType kind, const Sdk::OnLogin& answer);
  void SignInWithAccount(const Sdk::OnLogin& answer);
  void Enter(Sdk::LoginType kind, const Sdk::OnLogin& answer);
  /// Warns the user that this device can't save their player id, so that their team will be lost after this run.
  void WarnOfLoss(Sdk::LoginType kind, const Sdk::OnLogin& answer);

  std::string token_;
};
