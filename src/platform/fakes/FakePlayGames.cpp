#include "platform/fakes/FakePlayGames.h"

#include "engine/services/Preferences.h"
#include "platform/fakes/FakeDialog.h"
#include "platform/fakes/Fakes.h"

using namespace Fakes;

namespace {

constexpr const char *kSignedInKey = "bench.games", *kUnlockedKey = "bench.achievements";

}  // namespace

std::vector<std::string> FakePlayGames::Unlocked() {
  std::string ids = Preferences::GetString(kUnlockedKey);
  return ids.empty() ? std::vector<std::string>() : Split(ids, '\n');
}

bool FakePlayGames::IsSignedIn() const { return Preferences::HasKey(kSignedInKey); }

void FakePlayGames::SignIn(Callback<bool> answer) {
  if (Outcome(Fault::GamesSignIn).isSuccess()) Preferences::SetInt(kSignedInKey, 1);
  Reply(answer, IsSignedIn());
}

void FakePlayGames::SignOut() { Preferences::DeleteKey(kSignedInKey); }

void FakePlayGames::ShowAchievements() {
  constexpr StringId kGames{811040}, kAchievements{811041}, kNothingUnlocked{811042}, kClose{811001};
  std::vector<std::string> ids = Unlocked();
  FakeDialog::Open({.icon = "icon_trophy",
                    .service = kGames,
                    .title = kAchievements,
                    .message = ids.empty() ? Text(kNothingUnlocked) : Join(ids, ", "),
                    .choices = {{kClose}}});
}

void FakePlayGames::ReportProgress(const std::string& achievementId, double percent, Callback<bool> answer) {
  bool isTaken = IsSignedIn() && Outcome(Fault::Achievement).isSuccess();
  if (std::vector<std::string> ids = Unlocked(); isTaken && percent >= 100 && !Contains(ids, achievementId)) {
    ids.push_back(achievementId);
    Preferences::SetString(kUnlockedKey, Join(ids, "\n"));
  }
  Reply(answer, isTaken);
}
