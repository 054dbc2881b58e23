#include "platform/fakes/FakePublisher.h"

#include "engine/services/Json.h"
#include "engine/services/Platform.h"
#include "engine/services/Preferences.h"
#include "platform/fakes/FakeDialog.h"
#include "platform/fakes/Fakes.h"
#include "platform/helpers/SecretId.h"
#include "platform/sdk/PlayGames.h"

using namespace Fakes;
using namespace Sdk;

namespace {

constexpr StringId kService{811000}, kOk{900951}, kCancel{900952}, kClose{811001};
constexpr const char *kSessionKey = "bench.session", *kAccountName = "Robin Tester";

struct Person {
  const char *uid, *name, *country;
  bool playsTheGame;
};
constexpr Person kPeople[] = {{"200001", "Jun Seo", "KR", true},
                              {"200002", "Maria Ortega", "MX", false},
                              {"200003", "Haru Mori", "JP", false},
                              {"200004", "Sam Keller", "US", false}};

/// The name of the preference that holds a player's secret id. The game server recognises players by this id alone.
std::string PlayerIdKey(LoginType kind) { return "bench.player." + NameOf(kind); }

/// `Guest` or `Account`, whichever is signed in.
std::optional<LoginType> Session() { return ParseEnum<LoginType>(Preferences::GetString(kSessionKey)); }

Profile ProfileOf(const Person& person) {
  return {"", person.country, Format("1{0}", person.uid), person.uid, ToLower(person.name), person.name, ""};
}

void Refuse(const OnLogin& answer, const Result& result) {
  Reply(answer, result, LoginType::Guest, Account(), Account());
}

/// Shows a page that the user can only read and close.
void ShowPage(std::string icon, Text title, Text message, Answer<> answer) {
  if (Result result = Outcome(Fault::View); !result.isSuccess()) return Reply(answer, result);
  FakeDialog::Open({.icon = icon, .service = kService, .title = title, .message = message, .choices = {{kClose, [=] {
                                                                                                          answer({});
                                                                                                        }}}});
}

Answer<> Closing(OnPromotion answer) {
  return [=](const Result& result) { answer(result, PromotionEvent::Close); };
}

}  // namespace

void FakePublisher::Initialize(Answer<const AuthInitResult&> answer) {
  token_ = SecretId(32);
  bool hasSession = Session().has_value();
  Reply(answer, Outcome(Fault::Initialize),
        AuthInitResult{hasSession, hasSession ? LoginType::Auto : LoginType::Guest, Platform::Inst().deviceId,
                       playGames && playGames->IsSignedIn(), Session() == LoginType::Account ? kAccountName : "",
                       GetAccount().vid});
}

void FakePublisher::CheckMaintenance(bool showNotice, Answer<> answer) {
  constexpr StringId kUnderMaintenance{811002}, kTryLater{811003};
  Result result = Outcome(Fault::Maintenance);
  if (result.isSuccess() || !showNotice) return Reply(answer, result);
  ShowPage("icon_warning", kUnderMaintenance, kTryLater, [=](const Result&) { answer(result); });
}

void FakePublisher::Login(LoginType type, OnLogin answer) {
  constexpr StringId kSignIn{811004}, kAboutAccount{811005};
  if (Result result = Outcome(Fault::Login); !result.isSuccess()) {
    if (result.errorCode == ErrorCode::InvalidSession) Preferences::DeleteKey(kSessionKey);
    return Refuse(answer, result);
  }
  if (!Outcome(Fault::BadAccount).isSuccess()) return Refuse(answer, {});
  if (type == LoginType::Guest) return SignIn(type, answer);
  if (type == LoginType::Auto)
    return Session() ? SignIn(*Session(), answer) : Refuse(answer, {ErrorCode::InvalidSession});

  FakeDialog::Open({.icon = "icon_user",
                    .service = kService,
                    .title = kSignIn,
                    .message = kAboutAccount,
                    .figure = kAccountName,
                    .choices = {{kCancel, [=] { Refuse(answer, {ErrorCode::Canceled}); }},
                                {kSignIn, {this, [this, answer] { SignInWithAccount(answer); }}}}});
}

void FakePublisher::SignInWithAccount(const OnLogin& answer) {
  if (Session() == LoginType::Guest) {
    if (!Preferences::GetSafe(PlayerIdKey(LoginType::Account)).empty())
      return Reply(answer, Result(), LoginType::Select, GetAccount(), AccountOf(LoginType::Account));
    // The account has never been played with, so it takes over the guest's game.
    if (Preferences::SetSafe(PlayerIdKey(LoginType::Account), GetAccount().vid))
      Preferences::DeleteKey(PlayerIdKey(LoginType::Guest));
  }
  SignIn(LoginType::Account, answer);
}

void FakePublisher::SignIn(LoginType kind, const OnLogin& answer) {
  std::string player = Preferences::GetSafe(PlayerIdKey(kind));
  bool isKept = Preferences::SetSafe(PlayerIdKey(kind), player.empty() ? SecretId(12) : player);
  isKept || !player.empty() ? Enter(kind, answer) : WarnOfLoss(kind, answer);
}

void FakePublisher::Enter(LoginType kind, const OnLogin& answer) {
  Preferences::SetString(kSessionKey, NameOf(kind));
  Reply(answer, Result(), kind, AccountOf(kind), Account());
}

void FakePublisher::WarnOfLoss(LoginType kind, const OnLogin& answer) {
  constexpr StringId kCannotSave{811026}, kTeamWillBeGone{811027}, kPlayAnyway{811028}, kTryAgain{811029};
  auto tryAgain = [this, kind, answer] {
    Preferences::DeleteKey(PlayerIdKey(kind));
    SignIn(kind, answer);
  };
  FakeDialog::Open({.icon = "icon_warning",
                    .service = kService,
                    .title = kCannotSave,
                    .message = kTeamWillBeGone,
                    .choices = {{kPlayAnyway, {this, [this, kind, answer] { Enter(kind, answer); }}},
                                {kTryAgain, {this, tryAgain}}}});
}

void FakePublisher::ShowLoginSelection(const Json& current, const Json& used, OnLogin answer) {
  constexpr StringId kWhichGame{811006}, kHasGameAlready{811007}, kGuest{811008}, kAccount{811009};
  auto as = [&](LoginType kind) { return Callback<>{this, [this, kind, answer] { SignIn(kind, answer); }}; };
  FakeDialog::Open({.icon = "icon_users",
                    .service = kService,
                    .title = kWhichGame,
                    .message = Format(Text(kHasGameAlready).str(), JsonString(current, "vid").value_or(""),
                                      JsonString(used, "vid").value_or("")),
                    .choices = {{kGuest, as(LoginType::Guest)}, {kAccount, as(LoginType::Account)}}});
}

void FakePublisher::Logout(Answer<> answer) {
  Result result = Outcome(Fault::Logout);
  if (result.isSuccess()) Preferences::DeleteKey(kSessionKey);
  Reply(answer, result);
}

Account FakePublisher::GetAccount() const { return Session() ? AccountOf(*Session()) : Account(); }

Account FakePublisher::AccountOf(LoginType kind) const {
  return {Preferences::GetSafe(PlayerIdKey(kind)), kind == LoginType::Account ? "100001" : "",
          Platform::Inst().deviceId, token_};
}

void FakePublisher::ShowPromotion(PromotionKind, bool isForced, OnPromotion answer) {
  constexpr StringId kNews{811012}, kSeasonNews{811013};
  // No campaign is running, so only what the user asks for is shown.
  if (!isForced) return Reply(Closing(answer), Outcome(Fault::View));
  ShowPage("icon_notice", kNews, kSeasonNews, Closing(answer));
}

void FakePublisher::ShowCustomContents(ContentsKind, const std::string& contentsKey, OnPromotion answer) {
  constexpr StringId kWebPage{811014}, kPageWouldShow{811015};
  ShowPage("icon_web", kWebPage, Format(Text(kPageWouldShow).str(), contentsKey), Closing(answer));
}

void FakePublisher::ShowDialog(DialogKind kind, const std::string& vid, Answer<> answer) {
  constexpr StringId kPlayerId{811017}, kSupport{811016}, kProfile{811018}, kSignOut{811019};
  std::string player = Format(Text(kPlayerId).str(), vid);
  if (kind == DialogKind::Inquiry) return ShowPage("icon_help", kSupport, player, answer);
  if (Result result = Outcome(Fault::View); !result.isSuccess()) return Reply(answer, result);
  FakeDialog::Open({.icon = "icon_home",
                    .service = kService,
                    .title = kProfile,
                    .message = player,
                    .choices = {{kClose, [=] { answer({}); }}, {kSignOut, [=] { answer({ErrorCode::UserOut}); }}}});
}

void FakePublisher::ShowTerms(Answer<> answer) {
  constexpr StringId kTerms{811020}, kSendsNothing{811021};
  ShowPage("icon_document", kTerms, kSendsNothing, answer);
}

void FakePublisher::ShowReview() {
  constexpr StringId kEnjoying{811022}, kAskForReview{811023};
  ShowPage("icon_star", kEnjoying, kAskForReview, {});
}

void FakePublisher::ShowOfferwall(OnPromotion answer) {
  constexpr StringId kFreeOffers{811024}, kNoOffers{811025};
  ShowPage("icon_gift", kFreeOffers, kNoOffers, Closing(answer));
}

void FakePublisher::ShowExit(OnPromotion answer) {
  constexpr StringId kQuit{811010}, kAskToQuit{811011}, kSignOut{811019};
  if (Result result = Outcome(Fault::View); !result.isSuccess()) return Reply(Closing(answer), result);
  std::vector<FakeDialog::Choice> choices{{kCancel, [=] { answer({}, PromotionEvent::Close); }},
                                          {kQuit, [=] { answer({}, PromotionEvent::Exit); }}};
  // A user who became a guest by mistake can't reach the options yet, where they could sign in.
  if (Session() == LoginType::Guest) {
    choices.insert(choices.begin() + 1, {kSignOut, [=] { answer({ErrorCode::UserOut}, PromotionEvent::Close); }});
  }
  FakeDialog::Open(
      {.icon = "icon_exit", .service = kService, .title = kQuit, .message = kAskToQuit, .choices = std::move(choices)});
}

void FakePublisher::GetRemotePush(Answer<const RemotePush&> answer) {
  Reply(answer, Outcome(Fault::Push),
        RemotePush{Preferences::GetInt("bench.push", 1) != 0, Preferences::GetInt("bench.push.night") != 0});
}

void FakePublisher::SetRemotePush(const RemotePush& agreement, Answer<const RemotePush&> answer) {
  Result result = Outcome(Fault::Push);
  if (result.isSuccess()) {
    Preferences::SetInt("bench.push", agreement.isAgreeNotice);
    Preferences::SetInt("bench.push.night", agreement.isAgreeNight);
  }
  Reply(answer, result, agreement);
}

void FakePublisher::RegisterLocalPush(const LocalPush& push, Answer<const LocalPush&> answer) {
  Result result = Outcome(Fault::Push);
  if (result.isSuccess()) localPushes.Set(push.noticeId, push);
  Reply(answer, result, push);
}

void FakePublisher::GetMyProfile(OnProfiles answer) {
  Account me = GetAccount();
  Reply(answer, Outcome(Fault::Friends),
        std::vector<Profile>{{"", "US", me.vid, me.uid, "robin", kAccountName, IsFacebookLogin() ? "fb100001" : ""}});
}

void FakePublisher::GetFriends(FriendType type, OnProfiles answer) {
  std::vector<Profile> friends;
  for (const Person& person : kPeople) {
    FriendType state = person.playsTheGame             ? FriendType::InGame
                       : Contains(invited, person.uid) ? FriendType::Invited
                                                       : FriendType::OutGame;
    if (type == state || type == FriendType::All) friends.push_back(ProfileOf(person));
  }
  Reply(answer, Outcome(Fault::Friends), friends);
}

void FakePublisher::SendInvitation(const std::string& uid, const std::string&, Answer<> answer) {
  Result result = Outcome(Fault::Invitation);
  if (result.isSuccess()) invited.push_back(uid);
  Reply(answer, result);
}

bool FakePublisher::IsFacebookLogin() const { return Session() == LoginType::Account; }

void FakePublisher::GetFacebookProfile(OnProfiles answer) {
  std::vector<Profile> me;
  if (IsFacebookLogin()) me.push_back({"", "US", "", "fb100001", "", kAccountName, ""});
  Reply(answer, Outcome(Fault::Friends), me);
}

void FakePublisher::GetFacebookFriends(OnProfiles answer) {
  std::vector<Profile> friends;
  for (const Person& person : kPeople)
    friends.push_back({"", person.country, "", Format("fb{0}", person.uid), "", person.name, ""});
  Reply(answer, Outcome(Fault::Friends), friends);
}

void FakePublisher::ShowFacebookInvitation(const FacebookMessage& message,
                                           Answer<const std::vector<std::string>&> answer) {
  const Person& person = kPeople[1];
  FakeDialog::Open(
      {.icon = "icon_add_user",
       .service = kService,
       .title = message.dialogTitle,
       .message = message.message,
       .figure = person.name,
       .choices = {{kCancel, [=] { answer({ErrorCode::Canceled}, {}); }},
                   {kOk, [answer, id = Format("fb{0}", person.uid)] { answer(Outcome(Fault::Invitation), {id}); }}}});
}
