// Rounding the bases on curves.

#include "match/actors/Player.h"
#include "match/core/Utility.h"
#include "match/running/PlayerAIAttack.h"
#include "match/running/tables/OverrunPathTBL.h"

using AttackerConst_No_TBL::g_fLeadDefaultDist;
using Match::Utility::GetBasePos;

Vec3 S_Overrun::CurvePoint(Vec3 start, float c) const {
  return (1 - c) * (1 - c) * start + 2 * c * (1 - c) * vMid + c * c * vDst;
}

void PlayerAIAttack::SetOverrunPathData(int nStartBase) {
  listOverRunMove.clear();
  for (int base = nStartBase; base < kHomeBase; ++base) {
    auto& leg = listOverRunMove.emplace_back();
    if (auto* row = OverrunPathTBL::GetData(nStartBase, base + 1)) {
      leg = {GetBasePos(base + 1), row->vMidPos, row->fStartDist, row->fTotalDist};
    }
  }
}

void PlayerAIAttack::ClearOverrunPath() {
  listOverRunMove.clear();
  stOverrun.reset();
  overrunDataIndex = 0;
  isOverrunMove = false;
}

void PlayerAIAttack::SetOverrunMove() {
  if (listOverRunMove.empty()) {
    SetOverrunPathData(currentBase);
    overrunDataIndex = 0;
  }
  stOverrun = AtOrEmpty(listOverRunMove, overrunDataIndex);
  isOverrunMove = stOverrun.has_value();
  if (!stOverrun) return SetLinearMove(position(), m_Player->goalPos);

  SetLinearMoveAny(position(), stOverrun->vDst, true);
  reachTime = speed * (stOverrun->fTotal - (startBase > 0 ? g_fLeadDefaultDist : 0)) / 100;
  fTotalDist = 0;
  if (stOverrun->fDist == 0) BeginCurve();
}

void PlayerAIAttack::BeginCurve() {
  overrunTime = m_Timer.Time;
  Vec3 previous = overrunStartPos = position();
  for (int section = 0; section < Count(listSection); ++section) {
    Vec3 point = stOverrun->CurvePoint(overrunStartPos, (section + 1.f) / Count(listSection));
    fTotalDist += listSection[section] = Distance(std::exchange(previous, point), point);
  }
}

void PlayerAIAttack::UpdateOverrunMove() {
  if (fTotalDist == 0) {
    SetPlayerLookAt(m_TargetPos);
    UpdateLinearMove();
    if (GetDist(position(), m_TargetPos) <= stOverrun->fDist) BeginCurve();
    return;
  }
  float length = fTotalDist * (m_Timer.Time - overrunTime) / (reachTime - overrunTime);
  Vec3 point = stOverrun->CurvePoint(overrunStartPos, CurveParameter(length));
  SetPlayerLookAt(point);
  SetPlayerPosition(point, false);
}

float PlayerAIAttack::CurveParameter(float length) const {
  for (int section = 0; section < Count(listSection); ++section) {
    if (length < listSection[section]) return (section + length / listSection[section]) / Count(listSection);
    length -= listSection[section];
  }
  return 1;
}
