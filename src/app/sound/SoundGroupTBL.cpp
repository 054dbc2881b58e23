/*
 * Reads one percentage for each sound group and looks it up when volumes are worked out.
 */
#include "app/sound/SoundGroupTBL.h"

#include "app/helpers/Debug.h"

TABLE(SoundGroupTBL)

bool SoundGroupTBL::Load() {
  return ReadRows([this](const Row& row) {
    auto type = row.Enum<SoundGroupType>(0);
    // `emplace` keeps the first row of a group, so a repeated one is logged and dropped.
    if (!AddData(type, row.Int(1))) Debug::LogErrorFormat("[TBL] {0} : data({1}) add failed!", ToString(), type);
  });
}

int SoundGroupTBL::GetData(SoundGroupType type) {
  if (auto found = Inst().dicData.find(type); found != Inst().dicData.end()) return found->second;
  Debug::LogErrorFormat("[TBL] {0} : type({1}) is not exists!", Inst().ToString(), type);
  return 0;
}
