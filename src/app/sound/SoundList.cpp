/*
 * Fills the map of sounds from a table and finds them again by group and key. Both forms of `Load`
 * open a reader, and go on to `LoadData` only if that succeeds.
 */
#include "app/sound/SoundList.h"

#include "app/helpers/Debug.h"
#include "app/tables/TableReader.h"

bool SoundList::Load(std::string_view path, bool res) {
  TableReader reader;
  return reader.Open(path, res) && LoadData(reader);
}

bool SoundList::Load(std::string_view path, std::string_view file, bool res) {
  TableReader reader;
  return reader.Open(path, file, res) && LoadData(reader);
}

bool SoundList::LoadData(TableReader& tr) {
  return tr.ReadRows([this](const Row& row) {
    SoundData data{row.Int(0), row.Enum<SoundGroupType>(1), row.Int(2), row.Text(3), row.Int(4), row.Int(5) == 1};
    // Group 2 with key 103 is stored under 2 * 1000 + 103 = 2103, so keys have to stay below 1000
    // to keep the groups apart.
    dicData.Add(data.soundKey(), data);
  });
}

const SoundData* SoundList::GetSound(SoundGroupType groupType, int playType) const {
  const SoundData* data = dicData.Find(SoundData::SoundKey(groupType, playType));
  if (!data && logView)
    Debug::LogErrorFormat("[TBL] {0} : data({1}.{2}) is not exists!", ToString(), groupType, playType);
  // An unknown sound gives null, whether or not it is logged.
  return data;
}
