using System.Net.Sockets;
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Tovik.Server;

/// <summary>A game server. Made, it serves its own process; opened, it has doors on the loopback address as well.</summary>
public sealed class GameServer : IDisposable
{
    /// <summary>What Linux and macOS call a disk that can only be read.</summary>
    private const int ReadOnlyDisk = 30;

    private readonly ServerOptions options;
    private readonly ServerFolder? folder;
    private readonly AccountStore store;
    private readonly Cashier cashier;
    private WebDoor? web;
    private SocketDoor? socket;

    /// <exception cref="ServerException">Its folder is in use, cannot be written, or belongs to a newer version.</exception>
    public GameServer(ServerOptions options)
    {
        this.options = options;
        try
        {
            folder = options.Home is { } home ? new ServerFolder(home) : null;
            var settings = folder?.ReadSettings(options.Log) ?? ServerSettings.Random();
            var files = new ContentFiles(options, folder?.Published);
            store = new AccountStore(folder is null ? Database.InMemory() : Database.Open(folder.Database, options.Log));
            Realm = new Realm(options with { Tables = files.Tables }, store, settings);
            cashier = new Cashier(Realm);
            Desk = new Desk(Realm, cashier, files);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or SqliteException)
        {
            folder?.Dispose();
            throw Explain(error);
        }
    }

    /// <summary>The accounts and their operations, without HTTP and cipher.</summary>
    public Realm Realm { get; }

    /// <summary>All that is asked over HTTP, without the network.</summary>
    public Desk Desk { get; }

    /// <summary>Its addresses and secrets: what a game needs to play on it.</summary>
    public ServerSettings Settings => Realm.Settings;

    /// <summary>Starts a server with its doors open, on the ports of its last start.</summary>
    /// <exception cref="ServerException">It cannot start; nothing is left open.</exception>
    public static GameServer Open(ServerOptions options)
    {
        var server = new GameServer(options);
        Rehearsal.BeginOnce(options);
        try
        {
            server.OpenDoors();
            return server;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            server.Dispose();
            throw server.Explain(error);
        }
    }

    /// <summary>Closes the doors, lets the operations at work end, and then closes the accounts.</summary>
    public void Dispose()
    {
        web?.Dispose();
        socket?.Dispose();
        (web, socket) = (null, null);
        store.Dispose();
        folder?.Dispose();
    }

    private ServerException Explain(Exception error) => error switch
    {
        ServerException explained => explained,
        _ when options.Home is { } home && ServerFolder.IsFull(home) => new($"There is no room for the accounts in {home}.", error, Obstacle.NoRoom),
        UnauthorizedAccessException or IOException { HResult: ReadOnlyDisk } or SqliteException { SqliteErrorCode: raw.SQLITE_READONLY or raw.SQLITE_CANTOPEN } => new(error.Message, error, Obstacle.NoRight),
        SqliteException { SqliteErrorCode: raw.SQLITE_BUSY } => new($"Another program holds the accounts in {options.Home}.", error, Obstacle.InUse),
        _ => new(error.Message, error),
    };

    private void OpenDoors()
    {
        socket = OnLastPort(Settings.socketServer, port => new SocketDoor(Realm, cashier, port));
        web = OnLastPort(Settings.httpServer, port => new WebDoor(Desk, port));
        Realm.Settings = Settings with { httpServer = $"http://127.0.0.1:{web.Port}", socketServer = $"127.0.0.1:{socket.Port}" };
        folder?.WriteSettings(Settings);
    }

    private T OnLastPort<T>(string address, Func<int, T> open)
    {
        var port = ushort.TryParse(address[(address.LastIndexOf(':') + 1)..], out var last) ? last : 0;
        try
        {
            return open(port);
        }
        catch (Exception error) when (error is IOException or SocketException)
        {
            if (port == 0)
                throw new ServerException($"The server cannot listen: {error.Message}", error);
            if (!options.MayChangePorts)
                throw new ServerException($"Port {port}, on which this server ran last, is taken.", error);
            return OnLastPort("", open);
        }
    }
}
