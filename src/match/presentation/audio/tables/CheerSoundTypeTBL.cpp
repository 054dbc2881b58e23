#include "match/presentation/audio/tables/CheerSoundTypeTBL.h"

TABLE(CheerSoundTypeTBL)

CheerSoundTypeData CheerSoundTypeTBL::ReadRow(const Row& row) {
  return {row.Enum<CheerSituationType>(0), row.Enum<CheerSoundType>(1)};
}
