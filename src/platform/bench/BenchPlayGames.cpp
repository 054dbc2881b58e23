#include "platform/bench/BenchPlayGames.h"

#include "engine/services/Preferences.h"
#include "platform/bench/Bench.h"
#include "platform/bench/BenchDialog.h"

using namespace Bench;

namespace {

constexpr const char *kSignedInKey = "bench.games", *kUnlockedKey = "bench.achievements";

}  // namespace

std::vector<std::string> BenchPlayGames::Unlocked() {
  std::string ids = Preferences::GetString(kUnlockedKey);
  return ids.empty() ? std::vector<std::string>() : Split(ids, '\n');
}

bool BenchPlayGames::IsSignedIn() const { return Preferences::HasKey(kSignedInKey); }

void BenchPlayGames::SignIn(Callback<bool> answer) {
  if (Outcome(Fault::GamesSignIn).isSuccess()) Preferences::SetInt(kSignedInKey, 1);
  Reply(answer, IsSignedIn());
}

void BenchPlayGames::SignOut() { Preferences::DeleteKey(kSignedInKey); }

void BenchPlayGames::ShowAchievements() {
  constexpr StringId kGames{811040}, kAchievements{811041}, kNothingUnlocked{811042}, kClose{811001};
  std::vector<std::string> ids = Unlocked();
  BenchDialog::Open({.icon = "icon_trophy",
                     .service = kGames,
                     .title = kAchievements,
                     .message = ids.empty() ? Text(kNothingUnlocked) : Join(ids, ", "),
                     .choices = {{kClose}}});
}

void BenchPlayGames::ReportProgress(const std::string& achievementId, double percent, Callback<bool> answer) {
  bool isTaken = IsSignedIn() && Outcome(Fault::Achievement).isSuccess();
  if (std::vector<std::string> ids = Unlocked(); isTaken && percent >= 100 && !Contains(ids, achievementId)) {
    ids.push_back(achievementId);
    Preferences::SetString(kUnlockedKey, Join(ids, "\n"));
  }
  Reply(answer, isTaken);
}
