#pragma once

/// Outside services of our own, for machines that have none: a person drives them, and they fail on demand.
namespace Bench {

/// Puts new ones in place of the publisher's platform, the store, the adverts and the games service.
void Install();
void Remove();

}  // namespace Bench
