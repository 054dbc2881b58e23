#pragma once

#include "engine/scene/Fields.h"

/// Inside `Describe(Fields& f)`: names up to 64 fields, which layouts can then fill.
#define FIELDS(...) FIELDS_SCAN(FIELDS_FIRST(__VA_ARGS__))
/// Declares the whole `Describe` of a record with these fields.
#define RECORD_FIELDS(...) \
  void Describe(Fields& f) { FIELDS(__VA_ARGS__); }

// The preprocessor has no loops: each further scan of the text peels off one more name.
#define FIELDS_FIRST(name, ...) FIELD(name) __VA_OPT__(; FIELDS_AGAIN FIELDS_CALL(__VA_ARGS__))
#define FIELDS_AGAIN() FIELDS_FIRST
#define FIELDS_CALL ()
#define FIELDS_SCAN(...) FIELDS_SCAN16(FIELDS_SCAN16(FIELDS_SCAN16(FIELDS_SCAN16(__VA_ARGS__))))
#define FIELDS_SCAN16(...) FIELDS_SCAN4(FIELDS_SCAN4(FIELDS_SCAN4(FIELDS_SCAN4(__VA_ARGS__))))
#define FIELDS_SCAN4(...) FIELDS_SCAN1(FIELDS_SCAN1(FIELDS_SCAN1(FIELDS_SCAN1(__VA_ARGS__))))
#define FIELDS_SCAN1(...) __VA_ARGS__
