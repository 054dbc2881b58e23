/*
 * Makes one `SoundList` available everywhere through the table's shared instance.
 */
#pragma once

#include "app/sound/SoundList.h"
#include "app/tables/Table.h"

/// All sounds of the menus and the match.
class SoundListTBL : public CustomTable<SoundListTBL> {
 public:
  static const SoundData* GetSound(SoundGroupType groupType, int playType) {
    return Inst().lstSound.GetSound(groupType, playType);
  }

  std::string ToString() const override { return lstSound.ToString(); }
  void Destroy() override { lstSound.Clear(); }

 private:
  bool Load() override;

  // With `false`, failed look-ups are not logged: `ListedSoundManager` asks for each member of an
  // enum and skips those without a row.
  SoundList lstSound{"SoundListTBL", false};
};
