using Tovik.Benchmarks;
using Tovik.Runtime;
using Tovik.Runtime.Content;
using Tovik.Window;

Library.Open();
using var world = new World();
using var window = new GameWindow(world, "Crowd", 720, 1280, silent: true);
Crowd.Stage(world, 300);
var watch = System.Diagnostics.Stopwatch.StartNew();
var frames = 0;
while (watch.Elapsed.TotalSeconds < 4 && window.Next())
    frames++;
Console.WriteLine($"{frames / watch.Elapsed.TotalSeconds:0.0} frames a second, {window.DrawCalls} calls");
window.Capture("/tmp/wnd/crowd.png", 720, 1280);
