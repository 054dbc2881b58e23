#include "user/guide/GuideManagerTBL.h"

TABLE(GuideManagerTBL)

const GuideManagerData* GuideManagerTBL::GetData(int teamNo) {
  const GuideManagerData* guide = Find(teamNo);
  if (!guide) Log::Error("[TBL] {0} : data({1}) is not exists!", Inst().ToString(), teamNo);
  return guide;
}

GuideManagerData GuideManagerTBL::ReadRow(const Row& row) { return {row.Int(0), row.Text(1), row.Int(2)}; }
