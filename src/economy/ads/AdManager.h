#pragma once

#include "economy/ads/ADBingoData.h"
#include "economy/ads/ADLimits.h"
#include "economy/ads/ADTypes.h"
#include "economy/ads/AdvertisingTBL.h"

/// Which adverts can be watched, as the server last said. A placement without an entry offers none.
class AdManager : public Singleton<AdManager> {
 public:
  void Initialize();

  void AddTimeLimitDic(ADTIMELIMIT type, ADTimeLimitData data);
  /// Adds an entry whose reward comes from `AdvertisingTBL`.
  void SetTimeLimit(ADTIMELIMIT type, bool isEnable, int remainSecond);
  Ptr<const ADTimeLimitData> GetTimeLimitData(ADTIMELIMIT type) const;
  bool IsActiveTimeAD(ADTIMELIMIT type) const;
  static AdvertisingData::Type ConvertADTimeTypeToDataType(ADTIMELIMIT type);
  static ADTIMELIMIT ConvertDataTypeToADTimeType(AdvertisingData::Type type);

  void AddCountLimitDic(ADCOUNTLIMIT type, ADCountLimitData data);
  Ptr<const ADCountLimitData> GetCountLimitData(ADCOUNTLIMIT type) const;
  /// True if the placement has an entry and isn't waiting between two views; ask `canShow` whether views are left.
  bool IsActiveCountLimitAD(ADCOUNTLIMIT type) const;

  const ADBingoData& GetBingoData() const { return bingoData; }
  void SetBingoData(bool isEnable, int curCount, int maxCount, int remainSecond, int slotRemainSecond);
  /// An index outside the board is ignored.
  void SetBingoSlotData(int index, ADBingoData::BingoItemState state);
  ADBingoData::BingoItemState GetBingoSlotData(int index) const;
  void SetBingoRemainTime(int remainSecond) { bingoData.remainTimer.Active(remainSecond); }

 private:
  Map<ADTIMELIMIT, Ptr<const ADTimeLimitData>> dic_TimeLimit;
  Map<ADCOUNTLIMIT, Ptr<const ADCountLimitData>> dic_CountLimit;
  ADBingoData bingoData;
};
