#include "platform/fakes/FakeAds.h"

#include "engine/layout/Template.h"
#include "engine/ui/BackKey.h"
#include "engine/ui/ProgressBar.h"
#include "platform/fakes/Fakes.h"
#include "ui/screens/UIUtil.h"

using namespace Fakes;
using Events = Sdk::RewardedAd::Events;

namespace {

/// The advert on the screen.
class FakeAdvert : public Component {
 public:
  static void Play(Events events) {
    Ref<FakeAdvert> advert = Instantiate(LoadTemplate<FakeAdvert>("Fakes/Advert"));
    advert->object().staysAcrossScenes = true;
    advert->events_ = std::move(events);
    advert->Start(advert->Run());
    Input::GrabBackKey({advert.get(), &FakeAdvert::OnClose});
  }

  void Describe(Fields& f) override {
    FIELD(bar);
    FIELD(label_State);
    METHOD(OnClose);
  }

 private:
  Routine Run() {
    if (events_.opening) events_.opening();
    for (float played = 0; played < FakeAds::kLength; played += Time::realDelta) {
      bar->Set(played / FakeAds::kLength);
      UIUtil::SetLabel(label_State, Format(Text(StringId{811050}).str(), int(std::ceil(FakeAds::kLength - played))));
      co_await NextFrame{};
    }
    bar->Set(1);
    UIUtil::SetLabel(label_State, StringId{811051});
    if (events_.earnedReward) events_.earnedReward("reward", 1);
  }

  void OnClose() {
    if (events_.closed) events_.closed();
    Destroy(object());
  }

  Ref<ProgressBar> bar;
  Ref<Label> label_State;
  Events events_;
};

class Video : public Sdk::RewardedAd, public Tracked {
 public:
  explicit Video(Events events) : events_(std::move(events)) {}

  void Load() override {
    isLoading_ = true;
    Later({this, &Video::FinishLoading});
  }
  bool IsLoading() const override { return isLoading_; }
  bool IsLoaded() const override { return isLoaded_; }

  void Show() override {
    Sdk::Result result =
        std::exchange(isLoaded_, false) ? Outcome(Fault::AdShow) : Sdk::Result{Sdk::ErrorCode::NotInitialized};
    if (result.isSuccess()) return FakeAdvert::Play(events_);
    if (events_.failedToShow) Reply(events_.failedToShow, result.ToString());
  }

 private:
  void FinishLoading() {
    Sdk::Result result = Outcome(Fault::AdLoad);
    isLoading_ = false;
    isLoaded_ = result.isSuccess();
    if (isLoaded_ && events_.loaded) events_.loaded();
    if (!isLoaded_ && events_.failedToLoad) events_.failedToLoad(result.ToString());
  }

  Events events_;
  bool isLoading_ = false, isLoaded_ = false;
};

}  // namespace

TEMPLATE("Fakes/Advert", FakeAdvert)

void FakeAds::Initialize(const std::string&, Callback<> onComplete) { Later(std::move(onComplete)); }

std::shared_ptr<Sdk::RewardedAd> FakeAds::CreateRewardedAd(const std::string&, Events events) {
  return std::make_shared<Video>(std::move(events));
}
