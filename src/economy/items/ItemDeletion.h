#pragma once

class PacketRead;

/// Reads the answer to the deletion of an item, has the screen drawn anew by `refresh`, and tells what is gone, or why
/// nothing is. With `isOnlyName` it leaves out how many.
void TakeItemDeletion(PacketRead& in, const std::function<void()>& refresh, bool isOnlyName = false);
