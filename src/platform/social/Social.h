#pragma once

namespace Brackwood::Social {

/// A service that keeps the user's achievements.
class ISocial {
 public:
  virtual ~ISocial() = default;

  virtual bool IsAuthenticated() const = 0;
  virtual void Authenticate(Callback<bool> onAuthenticate) = 0;
  virtual void SignOut() = 0;
  virtual void ShowAchievementsUI() = 0;
  /// The progress is a percentage.
  virtual void ReportProgress(const std::string& achievementID, double progress, Callback<bool> onReportProgress) = 0;
};

/// The game's only access to an `ISocial`. Where there is none, nothing happens and no callback is called.
class Social : public Singleton<Social> {
 public:
  void SocialInit(std::unique_ptr<ISocial> social) { mSocial = std::move(social); }

  bool IsAuthenticated() const { return mSocial && mSocial->IsAuthenticated(); }
  void Authenticate(Callback<bool> onAuthenticate) {
    if (mSocial) mSocial->Authenticate(std::move(onAuthenticate));
  }
  void SignOut() {
    if (mSocial) mSocial->SignOut();
  }
  void ShowAchievementsUI() {
    if (mSocial) mSocial->ShowAchievementsUI();
  }
  void ReportProgress(const std::string& achievementID, double progress, Callback<bool> onReportProgress) {
    if (mSocial) mSocial->ReportProgress(achievementID, progress, std::move(onReportProgress));
  }

 private:
  std::unique_ptr<ISocial> mSocial;
};

}  // namespace Brackwood::Social
