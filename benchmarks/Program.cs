using System.Diagnostics;
using Tovik.Benchmarks;
using Tovik.Runtime;
using Tovik.Runtime.Content;
using Tovik.Window;

Library.Open();
using var world = new World();
using var window = new GameWindow(world, "Crowd", 720, 1280, silent: true);
Crowd.Stage(world, args.Length > 0 ? int.Parse(args[0]) : 300);
for (var i = 0; i < 30; i++)
    window.Next();
var watch = Stopwatch.StartNew();
var cpu = Process.GetCurrentProcess().TotalProcessorTime;
var bytes = GC.GetAllocatedBytesForCurrentThread();
var frames = 0;
while (watch.Elapsed.TotalSeconds < 4 && window.Next())
    frames++;
Console.WriteLine($"{frames / watch.Elapsed.TotalSeconds:0.0} frames a second, {window.DrawCalls} calls, {(Process.GetCurrentProcess().TotalProcessorTime - cpu).TotalMilliseconds / frames:0.0} ms of processors, {(GC.GetAllocatedBytesForCurrentThread() - bytes) / frames} bytes a frame");
window.Capture("/tmp/wnd/crowd.png", 720, 1280);
