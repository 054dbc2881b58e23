#pragma once

#include "app/sound/SoundTypes.h"

class TableReader;

/// Which file a sound is, and how loud.
struct SoundData {
  static int SoundKey(SoundGroupType gType, int pType) { return ToInt(gType) * 1000 + pType; }
  int soundKey() const { return SoundKey(groupType, playType); }

  int soundID = 0;
  SoundGroupType groupType{};
  /// The key within the group.
  int playType = 0;
  /// Without the folder "Sound/".
  std::string filepath;
  /// In percent.
  int adjustVolume = 0;
  bool loop = false;
};

/// The rows of one sound table, by group and key.
class SoundList {
 public:
  SoundList(std::string name, bool log) : tblName(std::move(name)), logView(log) {}

  bool Load(std::string_view path, bool res);
  bool Load(std::string_view path, std::string_view file, bool res);
  void Clear() { dicData.Clear(); }
  const SoundData* GetSound(SoundGroupType groupType, int playType) const;
  std::string ToString() const { return Format("{0}({1})", tblName, dicData.size()); }

  const std::string tblName;
  /// Whether a failed look-up is logged.
  const bool logView;

 private:
  bool LoadData(TableReader& tr);

  Map<int, SoundData> dicData;
};
