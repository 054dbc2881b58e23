/*
 * Works out the whole path of a hit or thrown ball at launch and then plays it back. Hit and Throw
 * lead through Launch to AddForce, where Fly fills the flights and Roll the rolls, each starting
 * at the place and time at which the one before it ended. All items share one time scale, and
 * `m_fLiveTime` is the end of the path. Queries look for the item that covers the given time.
 * Advance runs the clock and sends the reports, for which the callback must be set, and
 * CreateAfterError_Ball replaces the path from a given moment on.
 */
#include "match/physics/BallPhysics.h"

#include "league/MatchTypes.h"
#include "match/fielding/tables/AIDefenseConstTBL.h"

using namespace PhysicsUtil;
using enum MeshAttribute;

namespace {

/// The least force after a bounce outside the playing field, so that a ball in the stands goes on tumbling down.
constexpr float kLeastForceOffTheFloor = 0.2f;
// Each try adds one degree, so the last is 89 degrees steeper than the launch that was asked for.
constexpr int kMostSteeperTries = 90;
constexpr float kFoulLineAngle = 45;
/// The distance of first and third base from home plate, in metres. Where a grounder passes them decides whether it is
/// fair or foul.
const float kFirstBaseDistance = 27.2245f;

bool IsPadded(MeshAttribute surface) { return surface == FS_Fence || surface == WB_Web; }

float SurfaceValue(MeshAttribute surface) {
  switch (surface) {
    case IR_WireMesh:
      return cfBoundWire;
    case HD_Cement:
      return cfBoundCement;
    case FS_Fence:
      return cfBoundFence;
    case WB_Web:
    case OT_Stadium:
      return cfBoundWeb;
    case MD_Mound:
      return cfBoundMound;
    case HD_Stand:
      return cfBoundStand;
    default:
      return cfBoundNormal;
  }
}

// The first flight of a throw keeps a fixed share of its force, and a hit on `TG_Target` costs
// none. Otherwise the loss depends on angle and surface.
float ForceAfter(const BallBounceItem& flight) {
  float force = flight.GetForce();
  if (flight.IsThrowNoBoundBall()) return force * cfThrowFirstBound;
  if (MeshAttribute surface = flight.GetImapctMeshAttribute(); surface != TG_Target) {
    force *= BallPhysics::CalcAttenValue(flight.GetImpactLHDegree(), SurfaceValue(surface), IsPadded(surface));
  }
  // The least force depends on where this flight started, not on where it ended: off the floor, a
  // force of 0.05 is raised to 0.2.
  return force >= kLeastForceOffTheFloor || Match::Utility::IsFloor(flight.GetStartPos()) ? force
                                                                                          : kLeastForceOffTheFloor;
}

}  // namespace

// The steepness selects one of three bands, and the factor is blended within it. Off the ground at
// 45 degrees it lies a quarter of the way from `cfBoundAtten3` to `cfBoundAtten4`, and is then
// multiplied by the value of the surface.
float BallPhysics::CalcAttenValue(float fLHDegree, float matAttenValue, bool bFense) {
  float steepness = bFense ? 90 - std::abs(fLHDegree) : std::abs(fLHDegree);
  // The negated test also catches NaN, which then takes the plain value of the surface.
  if (!(steepness < 90)) return matAttenValue;
  if (steepness >= 0 && steepness < 15) return Lerp(cfBoundAtten1, cfBoundAtten2, fLHDegree / 15) * matAttenValue;
  if (steepness >= 0 && steepness < 30) {
    return Lerp(cfBoundAtten2, cfBoundAtten3, (fLHDegree - 15) / 15) * matAttenValue;
  }
  return Lerp(cfBoundAtten3, cfBoundAtten4, (fLHDegree - 30) / 60) * matAttenValue;
}

// `m_fOrigForce` is left alone, because Hit sets it before the launch calls this. The report
// callback stays, too.
void BallPhysics::Initialize() {
  m_BallBounceItem.fill({});
  m_BallRollItem.fill({});
  m_fLiveTime = 0;
  clock_ = {};
}

bool BallPhysics::Hit(Vec3 pos, float LH, float LR, float rawForce, std::optional<BallSlice> slice) {
  m_fOrigForce = rawForce;
  // A hit brings a raw force that has to be converted, whereas Throw expects speed times mass
  // already.
  return Launch(
      {.m_v3StartPos = pos, .m_fLHDegree = LH, .m_fLRDegree = LR, .m_fForce = ConvertForce(rawForce), .slice = slice});
}

bool BallPhysics::Throw(Vec3 pos, Vec3 dir, float LH, float force, bool bAirResist) {
  // The slope of `dir` is added to the angle: a direction that rises as much as it goes forward
  // adds 45 degrees, so an `LH` of 10 becomes 55.
  float tilt = std::atan2(dir.y, std::hypot(dir.x, dir.z)) * cfRad2Angle;
  return Launch({.m_v3StartPos = pos,
                 .m_fLHDegree = LH + tilt,
                 .m_fLRDegree = XZNormalAngle(Vec3(0), dir),
                 .m_fForce = force,
                 .m_fAirResist = bAirResist ? cfAirResist : 0,
                 .bIsThrowBall = true});
}

bool BallPhysics::Launch(BallLaunch launch) {
  // One sum is enough for the test, since a single NaN or infinite value makes it not finite.
  bool isNumber = std::isfinite(launch.m_v3StartPos.x + launch.m_v3StartPos.y + launch.m_v3StartPos.z +
                                launch.m_fLHDegree + launch.m_fLRDegree + launch.m_fForce);
  for (int tries = 0; isNumber && tries < kMostSteeperTries; ++tries, ++launch.m_fLHDegree) {
    if (AddForce(launch)) return true;
  }
  // This clears what the last failed try has left, so that queries find no path.
  Initialize();
  return false;
}

bool BallPhysics::AddForce(const BallLaunch& launch) {
  Initialize();
  BallLaunch ball = launch;
  // Fly changes `ball` into the start of the next item, hence the copy. A path that ends early is
  // still valid as long as the first flight exists, but it gets no roll.
  bool hasAllFlights = Fly(ball, 0);
  if (!m_BallBounceItem[0].GetUsedItem()) return false;
  MarkWhereItLeaves();
  if (hasAllFlights) Roll(ball, 0);
  return clock_.m_bActive = true;
}

void BallPhysics::CreateAfterError_Ball(float fErrorTime, float fLH, float fLR, float rawForce) {
  // The place is read from the old path, so this must come before anything is cut. If neither a
  // flight nor a roll covers the time, the path stays as it was.
  BallLaunch ball{.m_v3StartPos = GetPosition(fErrorTime),
                  .m_fLHDegree = fLH,
                  .m_fLRDegree = fLR,
                  .m_fForce = ConvertForce(rawForce),
                  .m_fStartTime = fErrorTime};
  int index;
  if (IsBounce(fErrorTime, index)) {
    // The flight up to this moment is kept, and the new one takes the next slot with `fErrorTime`
    // as its start, so the running clock stays valid.
    m_BallBounceItem[index].CutAt(m_fLiveTime = fErrorTime);
    std::fill(m_BallBounceItem.begin() + index + 1, m_BallBounceItem.end(), BallBounceItem());
    m_BallRollItem.fill({});
    // After the last flight there is no free slot; Fly then does nothing and returns true, and the
    // ball rolls at once.
    if (Fly(ball, index + 1)) Roll(ball, 0);
  } else if (IsRoll(fErrorTime, index)) {
    m_BallRollItem[index].CutAt(m_fLiveTime = fErrorTime);
    std::fill(m_BallRollItem.begin() + index + 1, m_BallRollItem.end(), BallRollItem());
    Roll(ball, index + 1);
  }
}

/// Calculates the flights from `firstIndex` on, each from where the one before it ended. `ball` then says how the ball
/// starts to roll. Returns false if the path ends before the last flight.
bool BallPhysics::Fly(BallLaunch& ball, int firstIndex) {
  for (int i = firstIndex; i < cfBallImpactCount; ++i) {
    BallBounceItem& flight = m_BallBounceItem[i];
    if (!flight.AddForce(ball, i)) {
      // A refused launch has already filled part of the item, which must not be mistaken for a
      // flight.
      flight = {};
      return false;
    }
    ball.m_v3StartPos = flight.GetImpactPos();
    ball.m_fLHDegree = flight.GetImpactLHDegree();
    ball.m_fLRDegree = flight.GetImpactLRDegree();
    ball.m_fStartTime = m_fLiveTime = flight.GetEndTime();
    // Only the flight off the bat can curve.
    ball.slice.reset();
    // The wall is noted with the force before the bounce, so this precedes the loss below.
    if (flight.GetFenceCollision()) NoteWall(ball, flight.GetForce());
    // The last flight passes its force on to the roll without a loss.
    if (i < cfBallImpactCount - 1) ball.m_fForce = ForceAfter(flight);
  }
  return true;
}

void BallPhysics::Roll(BallLaunch ball, int firstIndex) {
  for (int i = firstIndex; i < cfBallRollCount; ++i) {
    BallRollItem& roll = m_BallRollItem[i];
    if (!roll.AddConvertForce(ball)) return;
    ball.m_fStartTime = m_fLiveTime = roll.GetEndTime();
    // Without a wall the ball has rolled to its end. Otherwise it rolls on from the wall with a
    // part of the force it arrived with.
    if (!roll.GetCollision()) return;
    ball.m_v3StartPos = roll.GetImpactPos();
    ball.m_fLRDegree = roll.GetImpactLRDegree();
    ball.m_fForce =
        roll.GetImpactForce() * (IsPadded(roll.GetImpactMeshAttribute()) ? cfRollingFence : cfRollingNormal);
    NoteWall(ball, roll.GetImpactForce());
  }
}

void BallPhysics::NoteWall(BallLaunch& ball, float force) {
  m_fFenceImpactTime = ball.m_fStartTime;
  m_fFenceImpactForce = force;
  // The wall counts if it is less far to the side than it is deep: x = 20 with z = 60 does, x = 50
  // with z = 30 does not. The mark stays on `ball` and so reaches the items that follow.
  if (std::abs(ball.m_v3StartPos.x) < std::abs(ball.m_v3StartPos.z)) ball.afterFence = true;
}

void BallPhysics::MarkWhereItLeaves() {
  BallBounceItem &first = m_BallBounceItem[0], &second = m_BallBounceItem[1];
  // A foul ball cannot be a home run, even if it crossed the plane, so the marks are taken back.
  if (IsFoul()) {
    for (BallBounceItem& flight : m_BallBounceItem) flight.m_bHomeRunChecker = false;
  } else if (std::abs(first.GetImpactLRDegree()) > kFoulLineAngle) {
    BallBounceItem* offTheFloor = nullptr;
    bool turnsFoul = false;
    // Two things must come together: a later flight ends off the floor, and one of the later
    // landings is foul. They need not be the same flight, and the mark goes to the first that ends
    // off the floor.
    for (int i = 1; i < cfBallImpactCount && m_BallBounceItem[i].GetUsedItem(); ++i) {
      turnsFoul |= IsFoul(i);
      if (!offTheFloor && !Match::Utility::IsFloor_NotCheckFromSky(GetImpactPosition(i))) {
        offTheFloor = &m_BallBounceItem[i];
      }
    }
    if (offTheFloor && turnsFoul) offTheFloor->m_bOutFence = true;
  }

  // A ball that goes over the fence off the top of the wall is a home run, too.
  MeshAttribute surface = first.GetImapctMeshAttribute();
  if (second.IsOverFence() && (surface == HD_Cement || IsPadded(surface))) {
    first.m_bHomeRunChecker = true;
    // The field counts from the start of its own flight, but the first flight starts at 0, so a
    // time since the hit fits here.
    first.m_HomeRunTime = second.GetOverFenceTime();
  }
}

void BallPhysics::Advance(float seconds) {
  // This clock also runs while no path is being played; the action time does not.
  clock_.m_fAliveTime += seconds;
  if (!clock_.m_bActive) return;
  float now = clock_.m_fActionTime += seconds;
  if (now <= m_fLiveTime) {
    CheckZeroImpact(now);
    CheckHomeRun(now);
  } else if (!CheckHomeRun(now)) {
    // Reached only if no BallDead was sent in this step; otherwise the clock stays active and the
    // end is reported in a later step. The impact is checked again so that a long step cannot skip
    // it.
    CheckZeroImpact(now);
    // The clock is stopped before the report, so a listener that launches a new ball does not have
    // it stopped afterwards.
    clock_.m_bActive = false;
    m_ReportCallback(ObjectReportType::BallEnd);
  }
}

void BallPhysics::CheckZeroImpact(float fTime) {
  const BallBounceItem& first = m_BallBounceItem[0];
  if (!clock_.m_bImpacted && fTime >= first.GetEndTime()) {
    clock_.m_bImpacted = true;
    m_ReportCallback(ObjectReportType::BallImpact);
  }
  float callTime = AIDefenseConstTBL::GetData(AIDefenseConstantsType::INFIELDFLY_CALL_TIME);
  // The earlier time decides: with a call time of 2 seconds and the top at 1.5, the report comes
  // at 1.5. For a ball sent downwards the top is negative, so it comes at once.
  if (!clock_.m_bInfieldFlyJudge && fTime >= std::min(callTime, first.GetMaxTime())) {
    clock_.m_bInfieldFlyJudge = true;
    m_ReportCallback(ObjectReportType::BallInfieldFlyJudgeTiming);
  }
}

bool BallPhysics::CheckHomeRun(float fTime) {
  // The flag limits BallDead to one report per path, however long the ball stays outside.
  if (clock_.m_bRepHomerun || !m_ReportCallback || !HasLeftThePark(fTime)) return false;
  clock_.m_bRepHomerun = true;
  m_ReportCallback(ObjectReportType::BallDead);
  return true;
}

bool BallPhysics::HasLeftThePark(float fTime) const {
  // A home run is followed until it lands.
  if (IsHomerun()) return fTime >= GetImpactTime(0);
  // Crossing the plane counts from that moment, but leaving at the side counts only once the
  // flight has ended.
  return std::ranges::any_of(m_BallBounceItem, [&](const BallBounceItem& flight) {
    return (flight.IsOverFence() && fTime > flight.GetOverFenceTime()) ||
           (flight.IsOutFence() && fTime > flight.GetEndTime());
  });
}

Quat BallPhysics::GetRotation() const { return glm::angleAxis(GetLRDegree() * cfRadian, Vec3(0, 1, 0)); }

const BallBounceItem* BallPhysics::BounceAt(float fTime) const {
  return FindIf(m_BallBounceItem, [&](const BallBounceItem& flight) { return flight.CheckMyTimeRange(fTime); });
}

const BallRollItem* BallPhysics::RollAt(float fTime) const {
  return FindIf(m_BallRollItem, [&](const BallRollItem& roll) { return roll.CheckMyTimeRange(fTime); });
}

bool BallPhysics::IsBounce(float fTime, int& idx) const {
  const BallBounceItem* flight = BounceAt(fTime);
  // The index is 0 for no flight as well as for the first, so the returned value must be tested.
  idx = flight ? flight - m_BallBounceItem.data() : 0;
  return flight;
}

bool BallPhysics::IsRoll(float fTime, int& idx) const {
  const BallRollItem* roll = RollAt(fTime);
  idx = roll ? roll - m_BallRollItem.data() : 0;
  return roll;
}

Vec3 BallPhysics::GetPosition(float fTime) const {
  // Past the end of the path the ball stays at its last place.
  fTime = std::min(fTime, m_fLiveTime);
  // Ranges include both ends, so at the moment when the last flight turns into a roll, the flight
  // gives the answer.
  if (const BallBounceItem* flight = BounceAt(fTime)) return flight->CalcPosition(fTime - flight->GetStartTime());
  if (const BallRollItem* roll = RollAt(fTime)) return roll->CalcPosition(fTime - roll->GetStartTime());
  return Vec3(0);
}

// Measures along the path and ignores changes of direction: if the flights cover 20 and 10, a
// distance of 25 lies 5 into the second. The result is 0 if the ball does not get that far.
float BallPhysics::GetZPosTime(float fZPos) const {
  if (!(fZPos > 0)) return 0;
  for (const BallBounceItem& flight : m_BallBounceItem) {
    // An unused flight has a length of 0 and is passed over, since the distance left is still
    // above 0 here.
    float length = flight.GetImpactZPos();
    if (fZPos <= length) return flight.GetStartTime() + flight.GetZPosTime(fZPos);
    fZPos -= length;
  }
  for (const BallRollItem& roll : m_BallRollItem) {
    if (!roll.GetUseItem()) break;
    float length = roll.GetImpactZPos();
    if (fZPos <= length) return roll.GetStartTime() + roll.CalcZPosTime(fZPos);
    fZPos -= length;
  }
  return 0;
}

float BallPhysics::GetRevertForce(float fTime) const {
  if (const BallBounceItem* flight = BounceAt(fTime)) return RevertForce(flight->GetForce());
  const BallRollItem* roll = RollAt(fTime);
  return roll ? RevertForce(roll->GetForce()) : 0;
}

// The result is -1 if no flight passes the test, which the callers below turn into false.
int BallPhysics::FirstFlight(bool (BallBounceItem::*test)() const) const {
  const BallBounceItem* flight = FindIf(m_BallBounceItem, std::mem_fn(test));
  return flight ? flight - m_BallBounceItem.data() : -1;
}

bool BallPhysics::IsOverFence(int& index) const { return (index = FirstFlight(&BallBounceItem::IsOverFence)) >= 0; }

bool BallPhysics::IsOutSideFenceAfterFair(int& index) const {
  return (index = FirstFlight(&BallBounceItem::IsOutFence)) >= 0;
}

bool BallPhysics::IsCollision(Vec3& pos, int& index) const {
  index = FirstFlight(&BallBounceItem::GetFenceCollision);
  pos = index >= 0 ? GetImpactPosition(index) : Vec3(0);
  return index >= 0;
}

bool BallPhysics::IsFoul(int checkBoundIdx) const {
  if (!m_BallBounceItem[0].GetUsedItem()) return false;
  // A first landing behind the plate is foul before anything else is considered.
  if (GetImpactPosition(0).z < 0) return true;
  if (IsHomerun()) return false;
  Vec3 point = checkBoundIdx >= 0 ? GetImpactPosition(checkBoundIdx) : FoulTestPoint();
  // A point at (20, 30) in x and z is fair, and one at (30, 30), exactly on the diagonal, counts
  // as foul.
  return point.z <= std::abs(point.x);
}

Vec3 BallPhysics::FoulTestPoint() const {
  float atTheBases = GetZPosTime(kFirstBaseDistance);
  // If the ball stops before the bases, its resting place decides. If it passes them in the air,
  // the landing of that flight does, and if it rolls past, the point of passing.
  if (!(atTheBases > 0)) return GetPosition(m_fLiveTime);
  const BallBounceItem* flight = BounceAt(atTheBases);
  return flight ? flight->GetImpactPos() : GetPosition(atTheBases);
}

bool BallPhysics::CheckFenseImpact(float fTime) const {
  int index;
  if (IsBounce(fTime)) {
    index = FirstFlight(&BallBounceItem::GetFenceCollision);
    return index >= 0 && GetImpactTime(index) <= fTime;
  }
  // A later roll alone does not prove a wall, because CreateAfterError_Ball can also start one, so
  // the first roll must have met something.
  return IsRoll(fTime, index) && index > 0 && m_BallRollItem[0].GetCollision();
}

bool BallPhysics::CheckFenseImpact() const {
  // Unlike the version with a time, this looks at the whole path, and it needs a flight or roll
  // that began after the wall.
  return std::ranges::any_of(m_BallBounceItem, &BallBounceItem::AfterFence) ||
         std::ranges::any_of(m_BallRollItem, &BallRollItem::AfterFence);
}
