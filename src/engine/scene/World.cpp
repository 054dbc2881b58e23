#include "engine/scene/World.h"

#include <mutex>

#include "engine/draw/SteadyMotion.h"

namespace {

constexpr int kMostFramesMadeUp = 10;
constexpr uint8_t kAllPhases = 0b111111;

constinit std::mutex postMutex;

}  // namespace

World::World() : top_(new Object("")) { top_->activeInHierarchy_ = true; }

void World::Advance(float seconds) {
  // The first frame after a resume leaves out the time for which the game was suspended. Otherwise, deadlines that are
  // set at the resume would be over at once.
  if (std::exchange(hasResumed_, false)) seconds = std::min(seconds, kLongestFrame);
  if (!std::isfinite(Time::scale) || Time::scale < 0) {
    Log::Error("Time cannot run at the scale {0}", Time::scale);
    Time::scale = 1;
  }
  ++Time::frame;
  Time::realDelta = seconds;
  Time::real += seconds;
  Time::delta = std::min(seconds, kLongestFrame) * Time::scale;
  Time::game += Time::delta;

  RunPostedCalls();
  StartNewComponents();
  RunFixedSteps();
  RunPhase(Component::Phase::Update, &Component::OnUpdate);
  RunRoutines();
  RunDelayedCalls();
  StartNewComponents();
  RunPhase(Component::Phase::Animate, &Component::OnAnimate);
  RunPhase(Component::Phase::Motion, &Component::OnMotion);
  RunPhase(Component::Phase::LateUpdate, &Component::OnLateUpdate);
  StartNewComponents();
}

int World::FramesMissedIn(float seconds) const {
  return keepsPace && !hasResumed_ ? std::min(static_cast<int>(seconds / kLongestFrame), kMostFramesMadeUp) : 0;
}

void World::Post(std::function<void()> call) {
  std::lock_guard lock(postMutex);
  posted_.push_back(std::move(call));
}

void World::RunPostedCalls() {
  std::unique_lock lock(postMutex);
  auto calls = std::exchange(posted_, {});
  lock.unlock();
  for (auto& call : calls) Guarded("a posted call", call);
}

void World::StartNewComponents() {
  for (size_t i = 0; i < unstarted_.size(); ++i) {
    Component* component = unstarted_[i].get();
    if (!component) continue;
    component->listed_ = component->running_;
    if (!component->running_) continue;
    component->started_ = true;
    listening_.push_back(component);
    Guarded(component->object().name, [&] { component->OnStart(); });
  }
  unstarted_.clear();
}

void World::RunPhase(Component::Phase phase, void (Component::*step)()) {
  for (size_t i = 0, count = listening_.size(); i < count; ++i) {
    Component* component = listening_[i].get();
    if (!component || !component->running_ || component->skippedPhases_ >> ToInt(phase) & 1) continue;
    Guarded(component->object().name, [&] { (component->*step)(); });
  }
}

void World::RunFixedSteps() {
  float frameDelta = std::exchange(Time::delta, Time::fixedDelta);
  float realFrameDelta = Time::realDelta;
  for (fixedDebt_ += frameDelta; fixedDebt_ > Time::fixedDelta - Time::kTolerance; fixedDebt_ -= Time::fixedDelta) {
    if (!(Time::scale > 0)) {
      // A step has stopped the game: the rest of the frame does not happen in game time.
      fixedDebt_ = 0;
      break;
    }
    Time::realDelta = Time::fixedDelta / Time::scale;
    SteadyMotion::BeforeStep();
    RunPhase(Component::Phase::FixedStep, &Component::OnFixedStep);
    SteadyMotion::AfterStep();
  }
  Time::realDelta = realFrameDelta;
  realDebt_ += std::min(Time::realDelta, kLongestFrame);
  for (; realDebt_ > Time::fixedDelta - Time::kTolerance; realDebt_ -= Time::fixedDelta) {
    RunPhase(Component::Phase::RealTimeStep, &Component::OnRealTimeStep);
  }
  Time::delta = frameDelta;
}

void World::Step(RunningRoutine& running) {
  running.lastFrame = Time::frame;
  bool goesOn = false;
  Guarded("a routine", [&] { goesOn = running.routine.Step(); });
  if (!goesOn) running.owner = nullptr;
}

void World::RunRoutines() {
  for (auto& running : routines_) {
    if (running.owner && running.lastFrame != Time::frame) Step(running);
  }
}

void World::RunDelayedCalls() {
  auto isDue = [](const DelayedCall& call) { return call.due <= Time::game + Time::kTolerance; };
  // The calls that are due are counted first. So a call that asks for itself again without a delay waits for the next
  // frame.
  for (auto count = std::ranges::count_if(delayed_, isDue); count > 0; --count) {
    if (delayed_.empty() || !isDue(delayed_.front())) break;
    DelayedCall next = std::move(delayed_.front());
    delayed_.erase(delayed_.begin());
    if (next.owner) Guarded(next.name, next.call);
  }
}

void World::EndFrame() {
  if (isLoadingScene()) {
    DestroyScene(false);
    sceneName_ = std::exchange(nextScene_, {});
    Object::Create(sceneName_)->Add(Registration::Find(Registration::Kind::Scene, sceneName_)->maker);
  }
  std::erase_if(listening_, [](const Ref<Component>& component) {
    if (!component) return true;
    component->listed_ = component->running_ && component->skippedPhases_ != kAllPhases;
    return !component->listed_;
  });
  routines_.remove_if([](const RunningRoutine& running) { return !running.owner; });
  // A destructor may let go of a template, and so destroy more objects.
  while (!deadObjects_.empty() || !deadComponents_.empty()) {
    std::exchange(deadComponents_, {}).clear();
    for (Object* object : std::exchange(deadObjects_, {})) delete object;
  }
}

bool World::HasScene(std::string_view name) const { return Registration::Find(Registration::Kind::Scene, name); }

bool World::LoadScene(std::string_view name) {
  if (!HasScene(name)) return false;
  nextScene_ = name;
  return true;
}

void World::DestroyScene(bool everything) {
  // A destroy callback may leave new objects at the top; they belong to the old scene too.
  auto goes = [&](Object* object) { return (everything || !object->staysAcrossScenes) && !object->finishing_; };
  while (auto* found = FindIf(top_->children_, goes)) Destroy(Ref<Object>(*found));
}

void World::TellAll(const std::function<void(Component&)>& tell) {
  std::vector<Ref<Component>> all;
  top_->Visit([&](Object& object) {
    for (const auto& component : object.components()) all.push_back(component.get());
  });
  for (const auto& component : all) {
    if (component) Guarded(component->object().name, [&] { tell(*component); });
  }
}

void World::Pause(bool paused) {
  hasResumed_ = !paused;
  TellAll([&](Component& component) { component.OnApplicationPause(paused); });
}

void World::Focus(bool focused) {
  TellAll([&](Component& component) { component.OnApplicationFocus(focused); });
}

void World::Quit() {
  TellAll([](Component& component) { component.OnApplicationQuit(); });
  Clear();
}

void World::Clear() {
  DestroyScene(true);
  sceneName_.clear();
  nextScene_.clear();
  delayed_.clear();
  fixedDebt_ = realDebt_ = 0;
  EndFrame();
  std::lock_guard lock(postMutex);
  posted_.clear();
}
