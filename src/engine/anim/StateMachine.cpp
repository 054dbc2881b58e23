/*
 * Runs the states of one animator. `playing` holds the current state last, below it those that are
 * still being covered, and is not empty once the constructor is done. In a frame, `Advance` moves
 * the clips on and returns the root motion, `ChangeState` then enters, leaves and switches states
 * by the new times, and `NotifyFrame` makes the calls that come once a frame. While behaviours are
 * being called, `notifying_` makes `Play` only note the wanted state, which begins when the calls
 * are over.
 */
#include "engine/anim/StateMachine.h"

namespace {

// A transition may be taken this much before it is due, in lengths of the clip. Otherwise a rounding error could delay
// it by a frame.
constexpr float kTolerance = 1e-4f;

// How far the clip has moved the figure since `lastTime`. It goes by `time` and not by `moment()`,
// so the figure moves on in full even in a frame that shows an earlier pose. Past the end of a
// clip that doesn't loop, both moments are the same and the step is zero.
RootStep StepOf(const Playback& playback, float lastTime) {
  const MotionClip& clip = playback.clip;
  if (!clip.motion) return {};
  float from = playback.MomentAt(lastTime), to = playback.MomentAt(playback.time);
  if (!playback.loop || std::floor(lastTime) == std::floor(playback.time)) {
    return clip.motion->StepBetween(from, to, clip.mirrored);
  }
  // The loop has begun again: from 0.9 to 1.1 is the stretch from 0.9 to the end and then that
  // from the start to 0.1.
  RootStep out = clip.motion->StepBetween(from, clip.to, clip.mirrored);
  RootStep in = clip.motion->StepBetween(clip.from, to, clip.mirrored);
  return {out.way + in.way, out.yaw + in.yaw};
}

/// Moves the body as its clip does, while the model's object stays where it is.
void Carry(Playback& playback, RootStep step) {
  playback.place += AngleAxis(playback.facing, kAxisUp) * step.way;
  playback.facing += step.yaw;
}

}  // namespace

StateMachine::StateMachine(Animator& animator, Ptr<const AnimatorController> controller)
    : controller(controller), values(controller->parameters.size()), gaits(controller->gaits), animator_(animator) {
  for (const auto& behaviour : controller->behaviours) {
    // The order must stay that of the controller, because nodes refer to behaviours by index.
    behaviours.emplace_back(behaviour.maker())->Configure(behaviour.settings);
  }
  // Only begins the state. Its `OnStateEnter` follows in the first `ChangeState`. `start` must be
  // a state, since a group has no clip.
  Begin(controller->start, 0);
}

const MotionClip& StateMachine::ClipAt(int index) const {
  auto replaced = overrides_.find(index);
  return replaced != overrides_.end() ? replaced->second : controller->clips[index];
}

const MotionClip* StateMachine::FindClip(std::string_view name) const {
  auto found = std::ranges::find(controller->clips, name, &MotionClip::name);
  return found == controller->clips.end() ? nullptr : &ClipAt(found - controller->clips.begin());
}

void StateMachine::FetchClip(Playback& playback) const { playback.clip = ClipAt(NodeAt(playback.state).clip); }

void StateMachine::Override(std::string_view name, const MotionClip& clip) {
  auto found = std::ranges::find(controller->clips, name, &MotionClip::name);
  if (found == controller->clips.end()) return;
  overrides_[found - controller->clips.begin()] = clip;
  // Only the newest state changes its clip at once, and keeps its normalized time. Older ones fade
  // out with the clip they have.
  FetchClip(playing.back());
}

void StateMachine::ClearOverrides() {
  overrides_.clear();
  FetchClip(playing.back());
}

StateInfo StateMachine::InfoOf(const Playback& playback) const {
  return {NodeAt(playback.state).hash, playback.time, playback.clip.length};
}

float StateMachine::secondsToBlow() const {
  const Playback& newest = playing.back();
  const Node& state = NodeAt(newest.state);
  // A state without a blow has -1, which is less than any time played, and so gives infinity. With
  // a blow at 0.6, time 0.2, a length of 1.5 seconds and speed 2, it is 0.4 * 1.5 / 2 = 0.3
  // seconds.
  return state.blow < newest.time ? INFINITY : (state.blow - newest.time) * newest.clip.length / state.speed;
}

RootStep StateMachine::Advance(float seconds, Vec3 velocity) {
  gaits.Advance(seconds, velocity);
  if (controller->speedParameter != AnimatorController::kNone) values[controller->speedParameter] = Magnitude(velocity);
  RootStep step;
  for (Playback& playback : playing) {
    const Node& state = NodeAt(playback.state);
    // Repeated here because `FetchClip` replaces the clip together with this flag. The flag is not
    // taken back if the parameter changes to 0 while the clip plays.
    if (state.mirror != AnimatorController::kNone && values[state.mirror] != 0) playback.clip.mirrored = true;
    // After the loop this belongs to the newest state, and `Take` uses it to tell whether a
    // transition fell due in this frame.
    lastTime_ = playback.time;
    playback.time += seconds * state.speed / playback.clip.length;
    playback.age += seconds;
    // With a blow at 0.5 and a step from 0.48 to 0.53 this is 0.03, so that `moment()` shows 0.5.
    // In the next frame it is 0 again.
    playback.ahead = lastTime_ <= state.blow && state.blow < playback.time ? playback.time - state.blow : 0;
    RootStep own = StepOf(playback, lastTime_);
    if (state.stage) {
      own.yaw += state.stage->turn * seconds;
      own.way *= playback.weight();  // While the clip blends in, the body speeds up, as its legs do.
      // The step goes into the body's place and leaves nothing for the object.
      Carry(playback, std::exchange(own, {}));
    }
    float weight = playback.weight();
    // Mixed like the poses: an old step of 0.02 metres under a new one of 0.06 with weight 0.25
    // gives 0.03.
    step = {step.way + (own.way - step.way) * weight, step.yaw + (own.yaw - step.yaw) * weight};
  }
  return step;
}

bool StateMachine::ChangeState() {
  notifying_ = true;
  if (!playing.back().isEntered) EnterNewest();
  ExitCovered();
  // A state that a behaviour asked for in the calls above goes before any transition.
  const Transition* transition = askedFor_ || retired_ ? nullptr : FindTransition();
  if (transition) {
    Take(*transition);
    // A transition without a blend covers the old state at once, so that it is left in this same
    // frame.
    ExitCovered();
  }
  notifying_ = false;
  // `PlayWhatWasAsked` stands first because it must run even if a transition was taken.
  return PlayWhatWasAsked() || transition;
}

bool StateMachine::NotifyFrame() {
  notifying_ = true;
  for (StateCall call : {&StateBehaviour::OnStateUpdate, &StateBehaviour::OnStateMove, &StateBehaviour::OnStateIK}) {
    for (const Playback& playback : playing) {
      // States replaced by `Play` have already been told that they were left, and fade out in
      // silence.
      if (playback.isEntered) Notify(playback, call);
    }
  }
  notifying_ = false;
  return PlayWhatWasAsked();
}

bool StateMachine::PlayWhatWasAsked() {
  std::optional<int> state = std::exchange(askedFor_, std::nullopt);
  // When a group of states is entered, a `StateBehaviour` of that group may ask for the very state with which the group
  // has just begun. That one isn't begun again.
  if (state && (*state != playing.back().state || playing.back().age > 0)) Play(*state);
  return state.has_value();
}

void StateMachine::Play(int state) {
  // Behaviours are called from loops over `playing`, which must not grow or shrink meanwhile. If
  // several states are asked for, the last one counts.
  if (notifying_) {
    askedFor_ = state;
    return;
  }
  // The only state has not advanced yet, so there is no old pose to blend from.
  bool isUnseen = playing.size() == 1 && playing.back().age == 0;
  Begin(state, isUnseen ? 0 : NodeAt(state).playBlend);
  notifying_ = true;
  // Unlike after a transition, the old states are left at once and not when they are covered. The
  // new one is in the list too, but is skipped as it hasn't been entered.
  for (Playback& playback : playing) Exit(playback);
  notifying_ = false;
  askedFor_.reset();  // Ignores what a behaviour has just asked for in `OnStateExit`.
  if (playing.back().blend == 0) playing.erase(playing.begin(), playing.end() - 1);
}

void StateMachine::ForgetPast() {
  playing.back().blend = 0;
  auto newest = playing.end() - 1;
  // States that still await their `OnStateExit` stay. The newest now covers them, so the next
  // `ChangeState` tells and removes them.
  playing.erase(std::remove_if(playing.begin(), newest, [](const Playback& old) { return !old.isEntered; }), newest);
}

// True without conditions, which is what makes the last entry of a group its fallback.
bool StateMachine::Holds(const Transition& transition) const {
  using enum AnimatorController::Condition::Test;
  for (const auto& [parameter, test, wanted] : transition.conditions) {
    float value = values[parameter];
    bool holds = test == Equal      ? value == wanted
                 : test == NotEqual ? value != wanted
                 : test == Less     ? value < wanted
                                    : value > wanted;
    if (!holds) return false;
  }
  return true;
}

const StateMachine::Transition* StateMachine::FindTransition() const {
  const Playback& newest = playing.back();
  const Node& state = NodeAt(newest.state);
  for (int node : state.lineage) {
    bool onlyUrgent = state.isCommitted && node != newest.state;
    for (const Transition& transition : NodeAt(node).transitions) {
      if (onlyUrgent && !transition.isUrgent) continue;
      // `time` keeps counting through the laps of a loop, so a transition at 0.9 stays open from
      // then on, not just at the end of each lap.
      if (newest.time >= transition.at - kTolerance && Holds(transition)) return &transition;
    }
  }
  return nullptr;
}

void StateMachine::UseTriggers(const Transition& transition) {
  for (const auto& condition : transition.conditions) {
    if (controller->parameters[condition.parameter].kind == ParameterKind::Trigger) values[condition.parameter] = 0;
  }
}

void StateMachine::Take(const Transition& transition) {
  // Done before a group chooses its entry, so an entry that tests the same trigger finds it at 0.
  UseTriggers(transition);
  // `Begin` adds to `playing`, which may end this reference, so the overrun is worked out before.
  const Playback& old = playing.back();
  const std::vector<int>&from = NodeAt(old.state).lineage, &to = NodeAt(transition.target).lineage;
  // If the transition was due between two frames, the next clip begins with the time that has passed since then.
  // Otherwise a chain of clips would fall behind.
  bool wasDue = transition.at > 0 && lastTime_ < transition.at;
  // With a transition at 0.9, time 0.95, a length of 2 seconds and speed 1, 0.1 seconds have
  // passed. The next clip, if it lasts 0.5 seconds, begins at 0.2. The maximum is for transitions
  // taken early within the tolerance.
  float overrun = wasDue ? std::max(old.time - transition.at, 0.f) * old.clip.length / NodeAt(old.state).speed : 0;

  // A target group that contains the old state is left and entered again.
  size_t shared = std::ranges::mismatch(from, to).in1 - from.begin();
  shared = std::min(shared, to.size() - 1);
  if (!transition.isJump) {
    // From the innermost group outwards, without the state itself. From lineage 0, 3, 7 to 0, 4,
    // one node is shared and only group 3 is left.
    for (size_t depth = from.size() - 1; depth-- > shared;) Notify(from[depth], &StateBehaviour::OnStateMachineExit);
  }
  Begin(EnterGroups(transition.target, shared), transition.blend);
  Playback& next = playing.back();
  next.time = overrun * NodeAt(next.state).speed / next.clip.length;
  // Without a blend, the two clips meet at a moment that must be seen, such as the release of the ball. This frame
  // still shows that moment, although it is already past.
  if (transition.blend == 0) next.ahead = next.time;
  EnterNewest();
}

// Enters the groups of the target's lineage from `depth` inwards and returns the state to begin
// with. If the target is a group, its entry is chosen after its behaviours were called, so they
// can still set parameters that the entries test. The entry's lineage continues that of the group,
// so `depth` carries on and no group is entered twice.
int StateMachine::EnterGroups(int target, size_t depth) {
  const Node& node = NodeAt(target);
  for (; depth < node.lineage.size(); ++depth) {
    if (NodeAt(node.lineage[depth]).isGroup()) Notify(node.lineage[depth], &StateBehaviour::OnStateMachineEnter);
  }
  if (!node.isGroup()) return target;
  const Transition& entry = *std::ranges::find_if(node.entries, [&](const Transition& way) { return Holds(way); });
  UseTriggers(entry);
  return EnterGroups(entry.target, depth);
}

void StateMachine::Begin(int state, float blend) {
  const Node& node = NodeAt(state);
  // With a blend the weight is 0 at first, so the old pose still shows in full.
  Playback& playback =
      playing.emplace_back(Playback{.clip = ClipAt(node.clip), .loop = node.loop, .blend = blend, .state = state});
  if (node.mirror != AnimatorController::kNone && values[node.mirror] != 0) playback.clip.mirrored = true;
  if (node.stage) Carry(playback, {node.stage->place, node.stage->facing});
}

void StateMachine::EnterNewest() {
  playing.back().isEntered = true;
  Notify(playing.back(), &StateBehaviour::OnStateEnter);
}

void StateMachine::ExitCovered() {
  // Finds the newest clip that hides all below it. With weights 1, 1 and 0.4 that is the second,
  // so the first is left and removed.
  size_t covered = playing.size() - 1;
  while (covered > 0 && playing[covered].weight() < 1) --covered;
  for (size_t i = 0; i < covered; ++i) Exit(playing[i]);
  playing.erase(playing.begin(), playing.begin() + covered);
}

void StateMachine::Exit(Playback& playback) {
  // Clearing the flag first makes sure that a state is left only once, though both `Play` and
  // `ExitCovered` come here.
  if (std::exchange(playback.isEntered, false)) Notify(playback, &StateBehaviour::OnStateExit);
}

template <class Call>
void StateMachine::TellBehaviours(int node, Call call) {
  for (int behaviour : NodeAt(node).behaviours) {
    // Tested before each call, so that retiring takes effect even between two behaviours of the
    // same node.
    if (!retired_) Guarded(NodeAt(node).path, [&] { call(*behaviours[behaviour]); });
  }
}

void StateMachine::Notify(const Playback& playback, StateCall call) {
  StateInfo info = InfoOf(playback);
  TellBehaviours(playback.state, [&](StateBehaviour& behaviour) { (behaviour.*call)(animator_, info); });
}

void StateMachine::Notify(int group, GroupCall call) {
  TellBehaviours(group, [&](StateBehaviour& behaviour) { (behaviour.*call)(animator_, NodeAt(group).hash); });
}
