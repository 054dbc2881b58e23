#include "match/presentation/audio/tables/CommentatorTBL.h"

TABLE(CommentatorTBL)

const CommentatorData* CommentatorTBL::GetCommentatorData(CommentatorSoundType Situtation) {
  const CommentatorData* data = FindRow(&CommentatorData::TypeID, Situtation);
  if (!data) Log::Error("[TBL] {0} : type({1}) is not exists!", Inst().ToString(), Situtation);
  return data;
}

CommentatorData CommentatorTBL::ReadRow(const Row& row) {
  CommentatorData data{.TypeID = row.Enum<CommentatorSoundType>(0), .Priority = row.Int(2)};
  for (int cell = 3; int& group : data.CommentatorList) {
    if (cell < row.size() && !TrimView(row.View(cell)).empty()) group = row.Int(cell);
    ++cell;
  }
  return data;
}
