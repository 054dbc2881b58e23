#pragma once

#include "match/simulation/records/TotalRecord.h"

/// The records that one player brings to a match and adds to in it.
class PlayerRecorder {
 public:
  struct SeasonRecord {
    Ptr<IRecord> batter, pitcher;
  };

  SeasonRecord seasonRecord;
  Ptr<TotalRecord> totalRecord;
};
