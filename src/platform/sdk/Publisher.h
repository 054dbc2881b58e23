#pragma once

#include "engine/services/JsonFwd.h"
#include "platform/sdk/Result.h"

namespace Sdk {

GAME_ENUM(LoginType, int, Guest, Account, Select, Auto)
GAME_ENUM(Zone, int, Sandbox, Test, Real)
GAME_ENUM(PromotionKind, int, Banner, News)
GAME_ENUM(ContentsKind, int, Direct, View)
GAME_ENUM(DialogKind, int, Home, Inquiry)
GAME_ENUM(PromotionEvent, int, Open, Close, StartPlayback, FinishPlayback, Exit, GoBack)
GAME_ENUM(EngagementType, int, Event, PromotionView, OfferwallView, UserAcquisition, Coupon, LoginView, InquiryView)
GAME_ENUM(EngagementState, int, Begin, Start, End, Finish)
GAME_ENUM(FriendType, int, InGame, OutGame, Invited, All)

struct Account {
  std::string vid, uid, did, accessToken;
};

struct AuthInitResult {
  /// True if the user is still signed in from an earlier run.
  bool isAuthorized = false;
  LoginType loginType = LoginType::Guest;
  std::string did;
  bool isPGSLogin = false;
  std::string playerName, playerId;
};

struct RemotePush {
  bool isAgreeNotice = true, isAgreeNight = false;
};

struct LocalPush {
  int noticeId = 0;
  std::string title, msg;
  int64_t after = 0;
};

/// A person on the platform, or on Facebook, where only the picture, the country, `uid` and `userName` are known.
struct Profile {
  std::string profileImageUrl, country, vid, uid, identifier, userName, facebookId;
};

struct FacebookMessage {
  std::vector<std::string> recipients;
  std::string dialogTitle, message, data;
};

/// Receives the signed-in account and, with `LoginType::Select`, the other one that the user can choose instead.
using OnLogin = Answer<LoginType, const Account&, const Account&>;
using OnPromotion = Answer<PromotionEvent>;
using OnProfiles = Answer<const std::vector<Profile>&>;

/// The publisher's platform: accounts, its own views, push notifications and friends.
class Publisher {
 public:
  virtual ~Publisher() = default;

  virtual void Initialize(Answer<const AuthInitResult&> answer) = 0;
  virtual void CheckMaintenance(bool showNotice, Answer<> answer) = 0;
  /// Goes on with the stored session, without the platform's servers.
  virtual void SetEmergencyMode() = 0;
  virtual void EnableTracker(const std::string& name) = 0;
  virtual void SendAnalyticsEvent(std::string_view name) = 0;

  virtual void Login(LoginType type, OnLogin answer) = 0;
  /// Lets the user choose between two accounts; each is given as an object with the member "vid".
  virtual void ShowLoginSelection(const Json& current, const Json& used, OnLogin answer) = 0;
  virtual void Logout(Answer<> answer) = 0;
  virtual Account GetAccount() const = 0;

  virtual void ShowPromotion(PromotionKind kind, bool isForced, OnPromotion answer) = 0;
  virtual void ShowCustomContents(ContentsKind kind, const std::string& contentsKey, OnPromotion answer) = 0;
  virtual void ShowDialog(DialogKind kind, const std::string& vid, Answer<> answer) = 0;
  virtual void ShowTerms(Answer<> answer) = 0;
  virtual void ShowReview() = 0;
  virtual bool IsOfferwallEnabled() const = 0;
  virtual void ShowOfferwall(OnPromotion answer) = 0;
  virtual void ShowExit(OnPromotion answer) = 0;

  virtual void GetRemotePush(Answer<const RemotePush&> answer) = 0;
  virtual void SetRemotePush(const RemotePush& agreement, Answer<const RemotePush&> answer) = 0;
  virtual void RegisterLocalPush(const LocalPush& push, Answer<const LocalPush&> answer) = 0;
  virtual void UnregisterLocalPush(int noticeId) = 0;

  virtual void GetMyProfile(OnProfiles answer) = 0;
  virtual void GetFriends(FriendType type, OnProfiles answer) = 0;
  virtual void SendInvitation(const std::string& uid, const std::string& text, Answer<> answer) = 0;
  virtual bool IsFacebookLogin() const = 0;
  virtual void GetFacebookProfile(OnProfiles answer) = 0;
  virtual void GetFacebookFriends(OnProfiles answer) = 0;
  virtual void ShowFacebookInvitation(const FacebookMessage& message,
                                      Answer<const std::vector<std::string>&> answer) = 0;

  /// These have to be set before `Initialize`.
  std::string gameLanguage, serverId;
  Zone zone = Zone::Sandbox;
  bool useLog = false;
  /// Called when the user does something through the platform's links, such as redeeming a coupon; the parameter may be
  /// null.
  Answer<EngagementType, EngagementState, const Json*> onEngagement;
  /// Deep links and promotions wait until the game says that it can follow them.
  bool isEngagementReady = false;
};

/// Empty where the platform's SDK does not run.
inline std::unique_ptr<Publisher> publisher;

}  // namespace Sdk
