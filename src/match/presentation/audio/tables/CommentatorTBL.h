#pragma once

#include "app/tables/Table.h"
#include "match/presentation/audio/SoundTypes.h"

struct CommentatorData {
  static constexpr int CommentatorListMax = 10;

  CommentatorSoundType TypeID{};
  /// A remark interrupts another one unless that has a higher priority.
  int Priority = 0;
  /// Groups of `CommentatorListTBL` in the order of speaking; 0 for none.
  std::array<int, CommentatorListMax> CommentatorList{};
};

/// What the commentator's remark on each situation is made of.
class CommentatorTBL : public ListTable<CommentatorTBL, CommentatorData> {
 public:
  /// Null, and an error in the log, for a situation without a row.
  static const CommentatorData* GetCommentatorData(CommentatorSoundType Situtation);

 private:
  CommentatorData ReadRow(const Row& row) override;
};
