#include "match/presentation/audio/tables/CommentatorListTBL.h"

TABLE(CommentatorListTBL)

const std::vector<CommentatorListData>* CommentatorListTBL::GetCommentatorListData(int groupID) {
  auto& groups = Inst().dicData;
  if (auto group = groups.find(groupID); group != groups.end()) return &group->second;
  Log::Error("[TBL] {0} : groupID({1}) is not exists!", Inst().ToString(), groupID);
  return nullptr;
}

bool CommentatorListTBL::Load() {
  return ReadRows([this](const Row& row) {
    CommentatorListData line{row.Text(1), row.Enum<CommentatorCheckType>(3), row.Int(4)};
    dicData[row.Int(0)].push_back(std::move(line));
  });
}
