#include "engine/anim/Animator.h"

#include "engine/anim/Rig.h"
#include "engine/anim/StateMachine.h"
#include "engine/draw/SteadyMotion.h"
#include "engine/scene/Registry.h"

COMPONENT(Animator)

namespace {

// In seconds: how long the measured speed and the head take to follow a change.
constexpr float kSpeedLag = 0.08f, kGazeLag = 0.12f;
// In metres a second: a figure that moves faster was put elsewhere by the game, and has not walked.
constexpr float kFastestWalker = 40;
// If an object turns by more than kSuddenTurn degrees in one frame, its body follows at kTwistSpeed degrees a second.
constexpr float kSuddenTurn = 25, kTwistSpeed = 720;
/// In seconds: how long a gesture takes to show in full, and to fade out.
constexpr float kGestureBlend = 0.35f;

}  // namespace

Animator::Animator() : rig_(std::make_unique<Rig>()) {}
Animator::~Animator() = default;

void Animator::OnDestroy() { SetController(nullptr); }

Ptr<const AnimatorController> Animator::controller() const { return machine_ ? machine_->controller : nullptr; }

void Animator::SetController(const Ptr<const AnimatorController>& controller) {
  if (machine_) std::exchange(machine_, nullptr)->Retire();
  if (Ref<Object> pelvis = rig_->pelvis()) pelvis->poser = nullptr;
  if (controller && !controller->nodes.empty()) machine_ = std::make_shared<StateMachine>(*this, controller);
  stopped_ = false;
  lookWeight_ = 0;
  gesture_ = nullptr;
  wasPlaced_ = true;
  ShowClips();
}

std::span<const std::unique_ptr<StateBehaviour>> Animator::behaviours() const {
  if (!machine_) return {};
  return machine_->behaviours;
}

void Animator::OverrideClip(std::string_view name, const MotionClip& clip) {
  if (machine_) machine_->Override(name, clip);
  ShowClips();
}

void Animator::ClearOverrides() {
  if (machine_) machine_->ClearOverrides();
  ShowClips();
}

float Animator::ClipLength(std::string_view name) const {
  const MotionClip* clip = machine_ ? machine_->FindClip(name) : nullptr;
  return clip ? clip->length : -1;
}

float Animator::Read(std::string_view name, ParameterKind kind) const {
  int index = machine_ ? machine_->controller->FindParameter(NameHash(name), kind) : AnimatorController::kNone;
  return index == AnimatorController::kNone ? 0 : machine_->values[index];
}

void Animator::Write(std::string_view name, ParameterKind kind, float value) {
  int index = machine_ ? machine_->controller->FindParameter(NameHash(name), kind) : AnimatorController::kNone;
  if (index != AnimatorController::kNone) machine_->values[index] = value;
}

int Animator::GetInteger(std::string_view name) const { return TruncToInt(Read(name, ParameterKind::Int)); }
float Animator::GetFloat(std::string_view name) const { return Read(name, ParameterKind::Float); }
bool Animator::GetBool(std::string_view name) const { return Read(name, ParameterKind::Bool) != 0; }
void Animator::SetInteger(std::string_view name, int value) { Write(name, ParameterKind::Int, value); }
void Animator::SetFloat(std::string_view name, float value) { Write(name, ParameterKind::Float, value); }
void Animator::SetBool(std::string_view name, bool value) { Write(name, ParameterKind::Bool, value); }
void Animator::SetTrigger(std::string_view name) { Write(name, ParameterKind::Trigger, 1); }
void Animator::ResetTrigger(std::string_view name) { Write(name, ParameterKind::Trigger, 0); }

void Animator::Play(std::string_view path) {
  std::shared_ptr<StateMachine> machine = machine_;  // Kept, since a state's behaviour may replace it.
  if (!machine) return;
  int state = machine->controller->FindNode(NameHash(path));
  if (state == AnimatorController::kNone || machine->controller->nodes[state].isGroup()) {
    Log::Error("'{0}' has no state '{1}'", object().name, path);
    return;
  }
  stopped_ = false;
  machine->Play(state);
  ShowClips();
}

void Animator::ForgetPast() {
  if (machine_) machine_->ForgetPast();
  ShowClips();
}

StateInfo Animator::state() const { return machine_ ? machine_->InfoOf(machine_->playing.back()) : StateInfo(); }

std::string_view Animator::statePath() const {
  if (!machine_) return {};
  return machine_->controller->nodes[machine_->playing.back().state].path;
}

float Animator::secondsToBlow() const { return machine_ ? machine_->secondsToBlow() : INFINITY; }

bool Animator::isOnGaits() const { return machine_ && machine_->playing.back().clip.isGait; }

bool Animator::isAtEase() const { return machine_ && machine_->playing.back().loop; }

Quat Animator::twist() const { return AngleAxis(rig_->twist, kAxisUp); }

void Animator::LeaveBody(Vec3 way) {
  if (!machine_) return;
  for (Playback& playback : machine_->playing) {
    // A clip's place is relative to the object, which has just moved. So it is moved back, to leave the body where it
    // was. Only a clip that has just begun starts from the object's new place.
    if (playback.age > 0) playback.place -= glm::conjugate(object().localRotation) * way;
  }
  // The figure has not walked there, so this adds nothing to its speed.
  lastPosition_ += way;
  if (Ref<SteadyMotion> steady = object().Get<SteadyMotion>()) steady->Skip(way);
  ShowClips();
}

void Animator::CenterPelvis() {
  if (Ref<Object> pelvis = rig_->pelvis()) LeaveBody(object().localRotation * Flat(pelvis->localPosition));
}

void Animator::LookAt(Vec3 point, float weight) {
  if (!std::isfinite(point.x + point.y + point.z)) return;
  lookPoint_ = point;
  // The eyes are painted on and cannot turn, so the head turns farther.
  wantedLookWeight_ = std::sqrt(weight);
}

void Animator::Gesture(const Ptr<const Motion>& motion, bool mirrored) {
  gesture_ = motion;
  isGestureMirrored_ = mirrored;
  gestureAge_ = 0;
}

void Animator::OnMotion() {
  std::shared_ptr<StateMachine> machine = machine_;  // Kept, since a state's behaviour may replace it.
  if (!machine || stopped_ || Time::delta <= 0 || Time::scale <= 0) return;
  FollowGaze();
  gestureAge_ += Time::delta;
  rig_->twist = MoveTowards(rig_->twist, 0, kTwistSpeed * Time::delta);
  RootStep step = machine->Advance(Time::delta, MeasureVelocity());
  ShowClips();
  bool changed = machine->ChangeState();

  // Read after `ChangeState`, because a behaviour may have put the object somewhere else.
  rootPosition_ = object().position();
  rootRotation_ = object().rotation();
  hasRootMotion_ = step.way != Vec3(0) || step.yaw != 0;
  if (step.way != Vec3(0)) rootPosition_ += rootRotation_ * step.way;
  if (step.yaw != 0) rootRotation_ *= AngleAxis(step.yaw, kAxisUp);
  changed |= machine->NotifyFrame();
  if (changed) ShowClips();
  SmoothTurn();
}

Vec3 Animator::MeasureVelocity() {
  Vec3 velocity = Flat(object().localPosition - lastPosition_) / Time::delta;
  lastPosition_ = object().localPosition;
  if (!(Magnitude(velocity) < kFastestWalker)) wasPlaced_ = true;
  velocity_ = wasPlaced_ ? Vec3(0) : Lerp(velocity_, velocity, Time::delta / kSpeedLag);
  return glm::conjugate(object().localRotation) * velocity_;
}

void Animator::SmoothTurn() {
  Ref<Object> pelvis = rig_->pelvis();
  Quat rotation = object().localRotation, before = std::exchange(lastRotation_, rotation);
  bool wasPlaced = std::exchange(wasPlaced_, false);
  if (!pelvis) return;
  if (wasPlaced) {
    rig_->twist = 0;
  } else if (rotation != before && Angle(rotation, before) > kSuddenTurn) {
    // Measures the jump of the hips, which is smaller than the object's if the clip has already turned the body.
    float behind = SignedAngle(Flat(rotation * pelvis->localRotation * kAxisRight), Flat(lastHips_ * kAxisRight));
    rig_->twist = DeltaAngle(0, rig_->twist + behind);
    ShowClips();
  }
  lastHips_ = rotation * pelvis->localRotation;
}

void Animator::FollowGaze() {
  float wanted = std::exchange(wantedLookWeight_, 0), part = Time::delta / kGazeLag;
  Ref<Object> pelvis = wanted > 0 ? rig_->pelvis() : nullptr;
  if (pelvis) {
    // Estimates the head's height from that of the pelvis, because asking for it would pose all the bones.
    Vec3 direction = Normalized(lookPoint_ - object().position() - pelvis->localPosition.y * 1.6f * kAxisUp);
    gaze_ = lookWeight_ > 0 ? Lerp(gaze_, direction, part) : direction;
  }
  lookWeight_ = MoveTowards(lookWeight_, wanted, part * std::max(wanted, 0.3f));
}

void Animator::ShowClips() {
  if (Object* pelvis = machine_ ? rig_->PlacePelvis(object(), *machine_) : nullptr) pelvis->poser = this;
}

void Animator::Pose() {
  rig_->TurnBones(*machine_);
  if (gesture_) ShowGesture();
  if (lookWeight_ > 0) rig_->Aim(machine_->controller->head, gaze_, lookWeight_);
}

void Animator::ShowGesture() {
  float left = gesture_->length - gestureAge_;
  if (left <= 0) return;
  float weight = glm::smoothstep(0.f, kGestureBlend, std::min(gestureAge_, left));
  rig_->Gesture(*gesture_, gestureAge_ / gesture_->length, isGestureMirrored_, machine_->controller->head, weight);
}
