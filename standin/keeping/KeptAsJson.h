#pragma once

// This header is slow to compile, so only the source files that save records include it, for `USER_KEEPS` or
// `KEPT_IN_COMMON`.

#include <nlohmann/json.hpp>

#include "engine/base/Date.h"
#include "standin/Users.h"

template <class Record>
  requires requires(Record record) { record.Keep([](const char*, auto&) {}); }
struct nlohmann::adl_serializer<Record> {
  static void to_json(json& out, const Record& record) {
    out = json::object();
    const_cast<Record&>(record).Keep([&](const char* name, const auto& member) { out[name] = member; });
  }
  static void from_json(const json& in, Record& record) {
    if (!in.is_object()) throw GameError("not a record");
    record.Keep([&](const char* name, auto& member) {
      if (auto found = in.find(name); found != in.end()) found->get_to(member);
    });
  }
};

template <>
struct nlohmann::adl_serializer<DateTime> {
  static void to_json(json& out, DateTime time) { out = time.ticks(); }
  static void from_json(const json& in, DateTime& time) { time = DateTime::FromTicks(in.get<int64_t>()); }
};

template <class Value>
struct nlohmann::adl_serializer<std::optional<Value>> {
  static void to_json(json& out, const std::optional<Value>& value) {
    out = nullptr;
    if (value) out = *value;
  }
  static void from_json(const json& in, std::optional<Value>& value) {
    value.reset();
    if (!in.is_null()) in.get_to(value.emplace());
  }
};

namespace StandIn {

template <class Record>
std::string ToText(const Record& record) {
  return nlohmann::json(record).dump(-1, ' ', false, nlohmann::json::error_handler_t::replace);
}

/// An empty text gives a new record.
template <class Record>
Record FromText(const std::string& text) {
  Record record;
  if (!text.empty()) nlohmann::json::parse(text).get_to(record);
  return record;
}

template <class Record>
struct SubjectOf : SubjectWith<Record> {
  std::string Save() const override { return ToText(this->record); }
  void Load(const std::string& text) override { this->record = FromText<Record>(text); }
};

template <class Record>
struct CommonsOf : Commons<Record> {
  std::string Save(int key) const override { return this->Find(key) ? ToText(*this->Find(key)) : ""; }
  void Load(int key, const std::string& text) override {
    text.empty() ? void(this->records_.erase(key)) : void(this->records_[key] = FromText<Record>(text));
  }
};

}  // namespace StandIn

/// Gives every user a `Record`, saved under its name and reached by `user.Of<Record>()`. Write it outside any
/// namespace.
#define USER_KEEPS(Record)                                                                            \
  static const StandIn::Subject::Kind kindOf##Record(StandIn::keptAs<StandIn::Record> = #Record, [] { \
    return std::unique_ptr<StandIn::Subject>(new StandIn::SubjectOf<StandIn::Record>);                \
  });

/// Keeps any number of `Record`s that belong to no user, reached by `peers.users.CommonsOf<Record>()`. Write it outside
/// any namespace.
#define KEPT_IN_COMMON(Record)                                                                               \
  static const StandIn::CommonsBase::Kind commonsOf##Record(StandIn::keptAs<StandIn::Record> = #Record, [] { \
    return std::unique_ptr<StandIn::CommonsBase>(new StandIn::CommonsOf<StandIn::Record>);                   \
  });
