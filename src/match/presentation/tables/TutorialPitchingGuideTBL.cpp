#include "match/presentation/tables/TutorialPitchingGuideTBL.h"

TABLE(TutorialPitchingGuideTBL)

TutorialPitchingGuideData TutorialPitchingGuideTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Enum<TutorialPitchingGuideData::TutorialType>(1), row.Int(2)};
}
