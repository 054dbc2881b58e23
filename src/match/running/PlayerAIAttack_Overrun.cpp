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
      leg = {base == 0 ? position() : GetBasePos(base), GetBasePos(base + 1), row->vMidPos, row->fStartDist,
             row->fTotalDist};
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

  bool hadLead = startBase > 0;
  overrunStartPos = m_vOrigPos = hadLead ? position() : stOverrun->vSrc;
  m_TargetPos = stOverrun->vDst;
  overrunTime = 0;
  reachTime = speed * (stOverrun->fTotal - (hadLead ? g_fLeadDefaultDist : 0)) / 100;

  fTotalDist = 0;
  Vec3 previous = overrunStartPos;
  for (int section = 0; section < Count(listSection); ++section) {
    Vec3 point = stOverrun->CurvePoint(overrunStartPos, (section + 1.f) / Count(listSection));
    fTotalDist += listSection[section] = Distance(std::exchange(previous, point), point);
  }
}

void PlayerAIAttack::UpdateOverrunMove() {
  float time = m_Timer.Time;
  bool isStraight = stOverrun->fDist != 0 && Distance(position(), m_TargetPos) > stOverrun->fDist;
  if (isStraight) {
    overrunTime = time;
    overrunStartPos = Lerp(m_vOrigPos, m_TargetPos, time / reachTime);
  }
  float length = fTotalDist * (time - overrunTime) / (reachTime - overrunTime);
  Vec3 point = stOverrun->CurvePoint(overrunStartPos, CurveParameter(length));
  SetPlayerLookAt(point);
  SetPlayerPosition(point, isStraight);
}

float PlayerAIAttack::CurveParameter(float length) const {
  for (int section = 0; section < Count(listSection); ++section) {
    if (length < listSection[section]) return (section + length / listSection[section]) / Count(listSection);
    length -= listSection[section];
  }
  return 1;
}
