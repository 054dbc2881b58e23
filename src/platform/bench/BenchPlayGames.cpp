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
  std::vector<std::string> ids = Unlocked();
  BenchDialog::Open({.icon = "icon_trophy",
                     .service = StringId{811040},
                     .title = StringId{811041},
                     .message = ids.empty() ? Text(StringId{811042}) : Join(ids, ", "),
                     .choices = {{StringId{811001}}}});
}

void BenchPlayGames::ReportProgress(const std::string& achievementId, double percent, Callback<bool> answer) {
  bool isTaken = IsSignedIn() && Outcome(Fault::Achievement).isSuccess();
  if (std::vector<std::string> ids = Unlocked(); isTaken && percent >= 100 && !Contains(ids, achievementId)) {
    ids.push_back(achievementId);
    Preferences::SetString(kUnlockedKey, Join(ids, "\n"));
  }
  Reply(answer, isTaken);
}
