using System.Numerics;
using Tovik.Window.Graphics;

namespace Tovik.Window.Canvases;

/// <summary>A letter drawn on a sheet. Offset and size are in its pixels, seen from the letter's place on the base line.</summary>
internal readonly record struct Letter(uint Sheet, Frame Frame, Vector2 Offset, Vector2 Size);
