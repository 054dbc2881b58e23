#include "platform/social/GooglePlay.h"

#include "app/helpers/Debug.h"
#include "platform/sdk/PlayGames.h"

using Sdk::playGames;

namespace VaspManager {

GooglePlay::GooglePlay() {
  if (playGames) playGames->Activate(Debug::isDebugBuild);
}

bool GooglePlay::IsAuthenticated() const { return playGames && playGames->IsSignedIn(); }

void GooglePlay::Authenticate(Callback<bool> onAuthenticate) {
  if (!playGames) return onAuthenticate(false);
  playGames->SignIn(std::move(onAuthenticate));
}

void GooglePlay::SignOut() {
  if (playGames) playGames->SignOut();
}

void GooglePlay::ShowAchievementsUI() {
  if (playGames) playGames->ShowAchievements();
}

void GooglePlay::ReportProgress(const std::string& achievementID, double progress, Callback<bool> callback) {
  onReportProgress = std::move(callback);
  if (!playGames) return OnReportProgress(false);
  playGames->ReportProgress(achievementID, progress, {this, &GooglePlay::OnReportProgress});
}

}  // namespace VaspManager
