using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;

namespace Tovik.Server;

/// <summary>HTTP on the loopback address. The builder is an empty one: a game has no use for a web program's settings files and signals.</summary>
internal sealed class WebDoor : IDisposable
{
    private readonly WebApplication web;

    /// <param name="port">0 for a free one.</param>
    public WebDoor(Desk desk, int port)
    {
        var builder = WebApplication.CreateEmptyBuilder(new() { ContentRootPath = AppContext.BaseDirectory });
        builder.Services.AddSingleton<IHostLifetime, NoLifetime>();
        builder.Services.Configure<HostOptions>(host => host.ShutdownTimeout = TimeSpan.FromSeconds(2));
        // A request stays on the thread of the pool that has read it: each change of thread costs as much as the operation.
        builder.WebHost.UseKestrelCore().UseSockets(sockets => sockets.UnsafePreferInlineScheduling = true).ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = Desk.LongestRequest;
            kestrel.Listen(IPAddress.Loopback, port);
        });
        web = builder.Build();
        web.Run(context => Carry(context, desk));
        try
        {
            Wait(() => web.StartAsync());
        }
        catch
        {
            ((IDisposable)web).Dispose();
            throw;
        }
        Port = new Uri(web.Urls.Single()).Port;
    }

    public int Port { get; }

    public void Dispose()
    {
        Wait(() => web.StopAsync());
        ((IDisposable)web).Dispose();
    }

    /// <summary>On the pool, so that nothing waits to come back to the thread that is held here.</summary>
    private static void Wait(Func<Task> work) => Task.Run(work).GetAwaiter().GetResult();

    private static async Task Carry(HttpContext context, Desk desk)
    {
        var (request, response) = (context.Request, context.Response);
        using var body = new MemoryStream();
        await request.Body.CopyToAsync(body);
        var served = await desk.Serve(request.Method, request.Path.Value + request.QueryString.Value, request.ContentType, body.GetBuffer().AsMemory(0, (int)body.Length));
        (response.StatusCode, response.ContentType, response.ContentLength) = ((int)served.Status, served.ContentType, served.Body.Length);
        await response.Body.WriteAsync(served.Body);
    }

    private sealed class NoLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    }
}
