#pragma once

#include "app/tables/Table.h"
#include "match/presentation/audio/CommentaryConditions.h"

/// One recorded line of the commentator, and the condition on which he may say it.
struct CommentatorListData {
  /// Below "Sound/commentary/".
  std::string FileName;
  CommentatorCheckType Func{};
  int Param = 0;
};

/// The commentator's lines, in groups. From a group, he says one of the lines whose conditions are met.
class CommentatorListTBL : public CustomTable<CommentatorListTBL> {
 public:
  /// Null, and an error in the log, for a group without rows.
  static const std::vector<CommentatorListData>* GetCommentatorListData(int groupID);

  std::string ToString() const override { return Format("CommentatorListTBL({0})", dicData.size()); }
  void Destroy() override { dicData.clear(); }

 private:
  bool Load() override;

  std::map<int, std::vector<CommentatorListData>> dicData;
};
