/*
 * Writes the values of a record as JSON pairs and wraps them with the ids of its kind. The other
 * `Add` overloads end in the one for text, which does the joining and escaping.
 */
#include "gamelog/Dude2016LogAPI.h"

#include "engine/services/Json.h"

namespace Dude2016LogAPI {

void Record::Add(std::string_view key, std::string_view value) {
  if (!values_.empty()) values_ += ", ";
  // Only the value is escaped, so a key must be plain text without quotes or backslashes.
  values_ += Format("\"{0}\":{1}", key, WriteJson(value));
}

void Record::Add(std::string_view key, int64_t value) { Add(key, std::to_string(value)); }

void Record::Add(std::string_view key, DateTime value) { Add(key, value.ToString()); }

void Record::Add(std::string_view /*key*/, const Balances& money) {
  Add("MyGold_Bef", money.MyGold_Bef);
  Add("MyDIamond_Bef", money.MyDIamond_Bef);
  Add("MyMPoint_Bef", money.MyMPoint_Bef);
  Add("GetGold", money.GetGold);
  Add("GetDiamond", money.GetDiamond);
  Add("GetMPoint", money.GetMPoint);
  Add("UseGold", money.UseGold);
  Add("UseDiamond", money.UseDiamond);
  Add("UseMPoint", money.UseMPoint);
  Add("MyGold", money.MyGold);
  Add("MyDIamond", money.MyDIamond);
  Add("MyMPoint", money.MyMPoint);
}

std::string Record::Close(int logID, int detailID) const {
  // The values are joined on outside `Format`, so braces in a typed text can't be taken for
  // placeholders.
  return "{\"I_LogDes\":{" + values_ +
         Format("}, \"I_LogId\": \"{0}\", \"I_LogDetailId\": \"{1}\", \"I_PCSeq\": \"{2}\", \"I_ConnectIP\": \"0\"}",
                logID, detailID, _pcSeq);
}

}  // namespace Dude2016LogAPI
