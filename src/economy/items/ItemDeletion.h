#pragma once

class PacketRead;

/// Reads the answer to the deletion of an item, calls `refresh` to redraw the screen, and tells the user what was
/// deleted, or why nothing was. With `isOnlyName`, it doesn't say how many.
void TakeItemDeletion(PacketRead& in, const std::function<void()>& refresh, bool isOnlyName = false);
